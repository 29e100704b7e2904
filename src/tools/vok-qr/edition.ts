/** All that differs between the screens of the Simplified Chinese build and those of the other nine. */
import {buildLocale} from '../../lib/locales.ts';

type Edition = {
  /** How a screen reader learns that a capsule was imported: from a status line, or by the focus going there. */
  tellsImportBy: 'status' | 'focus';
  /** Whether the focus waits for a running operation before it moves to the next step. */
  focusWaits: boolean;
  /** What is read out when "Start over" asks: its warning, or that with both buttons. */
  resetAlert: 'sentence' | 'whole';
  counterId: string;
  /** Where it is set, the guidance describes the scanner. */
  guidanceId?: string;
};

const international: Edition = {
  tellsImportBy: 'status',
  focusWaits: true,
  resetAlert: 'sentence',
  counterId: 'vok-message-length',
  guidanceId: 'vok-scanner-guidance',
};

const chinese: Edition = {
  tellsImportBy: 'focus',
  focusWaits: false,
  resetAlert: 'whole',
  counterId: 'vok-message-size',
};

export const edition = buildLocale === 'zh' ? chinese : international;
