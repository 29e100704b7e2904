import texts from '#texts/forms/text-form';
import {errorCode} from '../../lib/error-code.ts';

const reasons = new Map([
  ['JSON_TOO_DEEP', texts.tooDeep],
  ['XML_TOO_DEEP', texts.tooDeep],
  ['TEXT_TOO_LONG', texts.tooLong],
]);

/** Why data could not be converted: our own limits in the user's language, anything else in the parser's words. */
export function failureReason(failure: unknown) {
  const message = errorCode(failure);
  return reasons.get(message) ?? message;
}
