/*
 * Hands the converter's path and its search targets to the app's search.
 */
import type {ToolSearchExtra} from '../../browser/tool-search.ts';
import {searchTargets} from './search/targets.ts';

export default {path: '/tools/unit-converter', targets: searchTargets} satisfies ToolSearchExtra;
