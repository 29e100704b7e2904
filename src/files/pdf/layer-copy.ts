/**
 * Copies the layers of a document: parts of its drawings that can be switched off. It lists and names them in one place
 * for all pages, and of these only the ones that the copied pages draw may come along.
 */
import {PDFArray, PDFDict, type PDFDocument, type PDFObject, type PDFObjectCopier, PDFRef} from '@cantoo/pdf-lib';
import {entryAt, itemsOf, key} from './objects.ts';

/** To be called before the copier gets to work. What it returns finishes the copy. */
export function watchLayers(source: PDFDocument, copier: PDFObjectCopier) {
  const {copy} = copier;
  const copied = new Set<PDFObject>();
  /** A link may switch the layers of other pages too, so its list waits until all drawings are copied. */
  const switches: {link: PDFDict; list: PDFObject}[] = [];

  copier.copy = (object) => {
    copied.add(object);
    const list = entryAt(object, 'S') === key('SetOCGState') && entryAt(object, 'State');
    if (!(object instanceof PDFDict && list)) return copy(object);
    object.delete(key('State'));
    const link = copy(object);
    object.set(key('State'), list);
    switches.push({link, list});
    return link;
  };

  const copyList = (list: PDFObject | undefined) => {
    const items = itemsOf(list).filter((item) => !(item instanceof PDFRef) || copied.has(item));
    return items.map(copy);
  };

  return (target: PDFDocument) => {
    for (const {link, list} of switches) link.set(key('State'), target.context.obj(copyList(list)));
    addLayers(target, source, copyList);
  };
}

/** A layer that the document doesn't name as off would show. */
function addLayers({catalog, context}: PDFDocument, source: PDFDocument, copyList: (list?: PDFObject) => PDFObject[]) {
  const layers = entryAt(source.catalog, 'OCProperties');
  const all = copyList(entryAt(layers, 'OCGs'));
  if (all.length === 0) return;
  const on = new Set(copyList(entryAt(layers, 'D', 'ON')));
  const startsOff = entryAt(layers, 'D', 'BaseState') === key('OFF');
  const off = startsOff ? all.filter((layer) => !on.has(layer)) : copyList(entryAt(layers, 'D', 'OFF'));
  /** When the page is printed, for example, some layers follow a rule of their own. */
  const rules = itemsOf(entryAt(layers, 'D', 'AS')).flatMap((item) => {
    const rule = source.context.lookup(item);
    const own = copyList(entryAt(rule, 'OCGs'));
    const entries = {Event: entryAt(rule, 'Event'), Category: copyList(entryAt(rule, 'Category')), OCGs: own};
    return own.length > 0 ? context.obj(entries) : [];
  });

  if (!catalog.has(key('OCProperties'))) {
    catalog.set(key('OCProperties'), context.obj({OCGs: [], D: {OFF: [], AS: []}}));
  }
  const append = (items: PDFObject[], ...path: string[]) => {
    const own = entryAt(catalog, 'OCProperties', ...path);
    if (own instanceof PDFArray) for (const item of items) own.push(item);
  };
  append(all, 'OCGs');
  append(off, 'D', 'OFF');
  append(rules, 'D', 'AS');
}
