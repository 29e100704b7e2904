/** What a calculation can fail with, in the source language. A new sentence is missed in each translation by the type check. */
export type CalculationFailure =
  | '请填写完整参数'
  | '请输入有效数值'
  | '该数值不能为 0'
  | '该数值必须大于 0'
  | '请选择有效选项'
  | '请输入有效日期'
  | '设施总负载不能小于 IT 负载'
  | '热备盘数量必须小于磁盘总数'
  | '当前磁盘数量不满足所选 RAID 的最低要求'
  | '目标浓度不能高于原液浓度'
  | '目标水温不能低于初始水温'
  | '单卷长度不能小于墙面高度'
  | '静息心率必须低于估算最大心率'
  | '目标电量不能低于起始电量'
  | '水平像素和垂直像素不能同时为 0'
  | 'LED 正向压降必须小于电源电压'
  | '本期水表读数不能小于上期读数'
  | '本期燃气表读数不能小于上期读数'
  | '入睡和起床时刻不能相同'
  | '未找到计算场景'
  | '计算结果超出可用范围，请检查输入参数';

export function fail(failure: CalculationFailure): never {
  throw new Error(failure);
}
