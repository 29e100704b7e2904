import {unitCategories} from './catalog.ts';

/** Converts through the category's base unit, without rounding. Fails with a sentence in the source language. */
export function convertUnit(categoryId: string, value: number, sourceUnitId: string, targetUnitId: string) {
  if (!Number.isFinite(value)) throw new Error('请输入有效数值');
  const category = unitCategories.find(({id}) => id === categoryId);
  if (!category) throw new Error('未找到换算分类');
  const source = category.units.find(({id}) => id === sourceUnitId);
  const target = category.units.find(({id}) => id === targetUnitId);
  if (!source || !target) throw new Error('未找到换算单位');

  const base = source.toBase(value);
  if (categoryId === 'temperature' && base < 0) throw new Error('温度不能低于绝对零度');
  const result = target.fromBase(base);
  if (!Number.isFinite(result)) throw new Error('换算结果超出可用范围');
  return result;
}
