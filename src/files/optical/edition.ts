import {buildLocale} from '../../lib/locales.ts';
import type {OpticalRelay} from './frame.ts';

/** Every frame names the web service of the build that sends it, and the Simplified Chinese build has its own. */
export const buildRelay: OpticalRelay = buildLocale === 'zh' ? 'cn' : 'global';
