import {entitiesExpandTooFar} from './entity-expansion.ts';
import {isXmlText} from './xml-rules.ts';

/** The parser doesn't throw: it puts an element into the document, in Firefox from a namespace of its own. */
const errorNamespaces = ['http://www.w3.org/1999/xhtml', 'http://www.mozilla.org/newlayout/xml/parsererror.xml'];

/** The platform's strict parser. Throws "Invalid XML", or TEXT_TOO_LONG for entities that expand beyond reason. */
export function parseXmlDocument(text: string) {
  // Of an unpaired surrogate the parser would make a replacement character, or lose text, without an error.
  if (!isXmlText(text)) throw new Error('Invalid XML');
  if (entitiesExpandTooFar(text)) throw new RangeError('TEXT_TOO_LONG');
  const parsed = new DOMParser().parseFromString(text, 'application/xml');
  const hasError = errorNamespaces.some((namespace) => parsed.getElementsByTagNameNS(namespace, 'parsererror').length);
  if (hasError || !parsed.documentElement) throw new Error('Invalid XML');
  return parsed;
}
