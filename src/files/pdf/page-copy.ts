/**
 * Copies pages from one document to another. The library's own copy follows every link to the page it leads to and
 * hides that page in the result, and it forgets what the document says about its pages' look.
 */
import {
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
import {watchLayers} from './layer-copy.ts';
import {entriesOf, entryAt, itemsOf, key, lineageOf} from './objects.ts';

export function copyOwnPages(source: PDFDocument, indices: readonly number[], target: PDFDocument) {
  const {context} = source;
  const pages = source.getPages();
  const wanted = indices.map((index) => pages[index]!);
  const own = new Set(wanted.flatMap(belongingsOf));
  const foreign = pages.flatMap(belongingsOf).filter((ref) => !own.has(ref));
  const fields = wanted.flatMap(widgetsOf);
  for (const widget of fields) inheritFieldEntries(widget, source);

  // While the copier is at work, whatever leads to another page finds nothing there.
  const hidden = new Map(foreign.map((ref) => [ref, context.lookup(ref) ?? PDFNull]));
  for (const ref of hidden.keys()) context.assign(ref, PDFNull);
  try {
    const copier = PDFObjectCopier.for(context, target.context);
    const finishLayers = watchLayers(source, copier);
    for (const page of wanted) {
      const ref = copier.copy(page.ref);
      const node = target.context.lookup(ref);
      if (!(node instanceof PDFPageLeaf)) throw new Error('PDF_PAGE_MISSING');
      target.addPage(PDFPage.of(node, ref, target));
    }
    finishLayers(target);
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

/** A field may leave these to the fields above it, and its style to the form; but merged forms each have their own. */
const INHERITED = ['FT', 'Ff', 'MaxLen', 'DA', 'Q'].map(key);

/** What a field's look depends on goes into its widget, since some readers look no further. */
function inheritFieldEntries(widget: PDFDict, {catalog}: PDFDocument) {
  const lineage = [...lineageOf(widget), entryAt(catalog, 'AcroForm')];
  for (const name of INHERITED) {
    const value = lineage.map((one) => (one instanceof PDFDict ? one.lookup(name) : undefined)).find(Boolean);
    if (value) widget.set(name, value);
  }
  // A group of buttons has the name of the chosen one as its value. To the button alone its own state says the same.
  const state = widget.get(key('AS'));
  if (state && !widget.has(key('V'))) widget.set(key('V'), state);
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
