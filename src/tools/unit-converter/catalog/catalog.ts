import {digitalCategories} from './digital.ts';
import {electricalCategories} from './electrical.ts';
import {everydayCategories} from './everyday.ts';
import {physicalCategories} from './physical.ts';
import type {UnitCategory} from './unit.ts';

const categories = [...everydayCategories, ...physicalCategories, ...digitalCategories, ...electricalCategories];

/** Tables that are keyed by these ids fail the type check when a new category or unit lacks its text. */
export type UnitCategoryId = (typeof categories)[number]['id'];
export type UnitId = (typeof categories)[number]['units'][number]['id'];

/** Every category, in the order in which the screen lists them. */
export const unitCategories: readonly UnitCategory[] = categories;
