/**
 * Copies pages from one document to another. The library's own copy follows every link to the page it leads to and
 * hides that page in the result, and it forgets what the document says about its pages' look.
 */
import {
  PDFArray,
  PDFBool,
  PDFDict,
  type PDFDocument,
  PDFNull,
  type PDFObject,
  PDFObjectCopier,
  PDFPage,
  PDFPageLeaf,
  PDFRef,
} from '@cantoo/pdf-lib';
import {entriesOf, entryAt, itemsOf, key} from './objects.ts';

export function copyOwnPages(source: PDFDocument, indices: readonly number[], target: PDFDocument) {
  const {context} = source;
  const pages = source.getPages();
  const wanted = indices.map((index) => pages[index]!);
  const own = new Set(wanted.flatMap(belongingsOf));
  const foreign = pages.flatMap(belongingsOf).filter((ref) => !own.has(ref));
  const fields = wanted.flatMap(widgetsOf);
  for (const widget of fields) inheritFormStyle(widget, source);

  // While the copier is at work, whatever leads to another page finds nothing there.
  const hidden = new Map(foreign.map((ref) => [ref, context.lookup(ref) ?? PDFNull]));
  for (const ref of hidden.keys()) context.assign(ref, PDFNull);
  try {
    const copier = PDFObjectCopier.for(context, target.context);
    for (const page of wanted) {
      const ref = copier.copy(page.ref);
      const node = target.context.lookup(ref);
      if (!(node instanceof PDFPageLeaf)) throw new Error('PDF_PAGE_MISSING');
      target.addPage(PDFPage.of(node, ref, target));
    }
    keepLayers(source, target, copier);
    if (fields.length > 0) keepFieldLook(source, target, copier);
  } finally {
    for (const [ref, object] of hidden) context.assign(ref, object);
  }
}

/** A page, its annotations, and the form fields that hold their values. */
function belongingsOf({ref, node}: PDFPage) {
  const found = new Set<PDFObject | undefined>(itemsOf(entryAt(node, 'Annots')));
  for (const one of found) {
    const object = node.context.lookup(one);
    if (object instanceof PDFDict) found.add(object.get(key('Parent')));
  }
  return [ref, ...found].filter((one) => one instanceof PDFRef);
}

const widgetsOf = ({node}: PDFPage) =>
  itemsOf(entryAt(node, 'Annots'))
    .map((one) => node.context.lookup(one))
    .filter((one): one is PDFDict => entryAt(one, 'Subtype') === key('Widget'));

/** The form's font and alignment go into the field itself: merged forms each have their own. */
function inheritFormStyle(widget: PDFDict, {catalog}: PDFDocument) {
  const lineage = new Set<PDFObject | undefined>([widget]);
  for (const field of lineage) lineage.add(entryAt(field, 'Parent'));
  for (const name of ['DA', 'Q']) {
    const style = entryAt(catalog, 'AcroForm', name);
    if (style && ![...lineage].some((field) => entryAt(field, name))) widget.set(key(name), style);
  }
}

/** A layer that the document doesn't name as off would show. */
function keepLayers(source: PDFDocument, {catalog, context}: PDFDocument, copier: PDFObjectCopier) {
  const layers = entryAt(source.catalog, 'OCProperties');
  const list = (...path: string[]) => itemsOf(entryAt(layers, ...path));
  const all = list('OCGs');
  if (all.length === 0) return;
  const startsOff = entryAt(layers, 'D', 'BaseState') === key('OFF');
  const on = new Set(list('D', 'ON'));
  const off = startsOff ? all.filter((layer) => !on.has(layer)) : list('D', 'OFF');

  if (!catalog.has(key('OCProperties'))) {
    catalog.set(key('OCProperties'), context.obj({OCGs: [], D: {OFF: [], AS: []}}));
  }
  const append = (items: PDFObject[], ...path: string[]) => {
    const own = entryAt(catalog, 'OCProperties', ...path);
    if (own instanceof PDFArray) for (const item of items) own.push(copier.copy(item));
  };
  append(all, 'OCGs');
  append(off, 'D', 'OFF');
  append(list('D', 'AS'), 'D', 'AS');
}

/** A form may leave its fields' look to the reader, by request or by giving none. Without its fonts they come out empty. */
function keepFieldLook(source: PDFDocument, {catalog, context}: PDFDocument, copier: PDFObjectCopier) {
  const form = entryAt(source.catalog, 'AcroForm');
  if (!form) return;

  if (!catalog.has(key('AcroForm'))) catalog.set(key('AcroForm'), context.obj({Fields: [], DR: {Font: {}}}));
  const ownForm = catalog.lookup(key('AcroForm'), PDFDict);
  if (entryAt(form, 'NeedAppearances') === PDFBool.True) ownForm.set(key('NeedAppearances'), PDFBool.True);
  const ownFonts = entryAt(ownForm, 'DR', 'Font') as PDFDict;
  for (const [name, font] of entriesOf(entryAt(form, 'DR', 'Font'))) ownFonts.set(name, copier.copy(font));
}
