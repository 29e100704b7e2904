import texts from '#texts/tools/vok-qr';
import {errorCode} from '../../lib/error-code.ts';

const vokErrorTexts = new Map(Object.entries(texts.errors));

/** What the user is told of a failure: the text of its code, or a general one. */
export const vokErrorMessage = (error: unknown) => vokErrorTexts.get(errorCode(error)) ?? texts.generalError;
