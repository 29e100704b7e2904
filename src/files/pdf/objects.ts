/** Looks into a document's objects without trusting them to be what the standard says. */
import {PDFArray, PDFDict, PDFName, type PDFObject} from '@cantoo/pdf-lib';

export const key = PDFName.of;

/** What lies at the end of a path through dictionaries, references followed. */
export const entryAt = (object: PDFObject | undefined, ...path: string[]) =>
  path.reduce((found, name) => (found instanceof PDFDict ? found.lookup(key(name)) : undefined), object);

export const itemsOf = (object: PDFObject | undefined) => (object instanceof PDFArray ? object.asArray() : []);

export const entriesOf = (object: PDFObject | undefined) => (object instanceof PDFDict ? object.entries() : []);

/** A form field and all that it inherits from, the nearest first. */
export function lineageOf(field: PDFObject) {
  const lineage = new Set<PDFObject | undefined>([field]);
  for (const one of lineage) lineage.add(entryAt(one, 'Parent'));
  return [...lineage];
}
