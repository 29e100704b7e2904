/** Cuts the ties between a document's pages, so that whoever is handed one page can't dig the others out of it. */
import {
  decodePDFRawStream,
  PDFDict,
  type PDFDocument,
  PDFName,
  PDFNull,
  PDFNumber,
  type PDFObject,
  PDFPageLeaf,
  PDFPageTree,
  PDFRawStream,
} from '@cantoo/pdf-lib';
import {yieldToPage} from '../../lib/yield-to-page.ts';
import {entriesOf, entryAt, itemsOf, key, lineageOf} from './objects.ts';

/** The lists of resources that are used only where a drawing names them (ISO 32000-1, 7.8.3). */
const NAMED_RESOURCES = ['XObject', 'Pattern', 'Shading', 'ExtGState', 'Font', 'Properties'];

/**
 * Never drawn, and about more than one page: an article's other columns, attached files, the addressees of a mail merge,
 * and the private data of a drawing program, which may be the whole document once more.
 */
const TIES = ['B', 'AF', 'DPart', 'PieceInfo'].map(key);

/** A page, a form, a pattern or a font of drawn glyphs. */
type Drawing = {owner: PDFDict; resources: PDFObject | undefined; streams: PDFRawStream[]};

/** A dense drawing takes tens of milliseconds to read, and two hundred of them would hold the page. */
const WORK_MS = 50;

/** Changes the source. Rejects at a drawing that it can't read, since what that one needs is then unknown. */
export async function separatePages(source: PDFDocument) {
  const pages = new Set<PDFObject>(source.getPages().map(({node}) => node));
  const objects = source.context.enumerateIndirectObjects();
  const structure = new Set(objects.map(([, object]) => object).filter(isStructure));
  let pauseAt = performance.now() + WORK_MS;
  for (const [ref, object] of objects) {
    if (performance.now() > pauseAt) {
      await yieldToPage();
      pauseAt = performance.now() + WORK_MS;
    }
    const drawing = asDrawing(object);
    const isRemovedPage = object instanceof PDFPageLeaf && !pages.has(object);
    // A signature may lead to the catalogue and a link to the structure tree, and those lead to everything.
    if (isRemovedPage || object === source.catalog || structure.has(object)) {
      source.context.assign(ref, PDFNull);
    } else if (drawing) {
      keepUsedResources(drawing);
      for (const tie of TIES) drawing.owner.delete(tie);
    } else if (object instanceof PDFDict && !(object instanceof PDFPageTree)) {
      if (isButtonGroup(object)) for (const choice of CHOICES) object.delete(choice);
      object.delete(key('Kids')); // a form field's way to its siblings and their values
      keepFieldFonts(object);
    }
  }
}

/**
 * The tree's root, or an element: one with a type, and with children or a parent that has some. In a font of drawn
 * glyphs, S, P and K are drawings.
 */
const isStructure = (object: PDFObject) =>
  entryAt(object, 'Type') === key('StructTreeRoot') ||
  (entryAt(object, 'S') instanceof PDFName &&
    entryAt(object, 'P') instanceof PDFDict &&
    (entryAt(object, 'K') || entryAt(object, 'P', 'K')));

/** Buttons of which one is chosen, perhaps on another page. Each of them knows its own state. */
const isButtonGroup = (object: PDFDict) =>
  object.has(key('Kids')) && lineageOf(object).some((field) => entryAt(field, 'FT') === key('Btn'));
const CHOICES = ['V', 'DV', 'Opt'].map(key);

/** A field writes its value with fonts alone, but may have been given the list of all pages' pictures for that. */
function keepFieldFonts(field: PDFDict) {
  const defaults = entryAt(field, 'DR');
  if (defaults instanceof PDFDict) field.set(key('DR'), field.context.obj({Font: defaults.get(key('Font')) ?? {}}));
}

function asDrawing(object: PDFObject | undefined): Drawing | undefined {
  const drawing = (owner: PDFDict, streams: (PDFObject | undefined)[], resources = entryAt(owner, 'Resources')) => ({
    owner,
    resources,
    streams: streams.map((one) => owner.context.lookup(one)).filter((one) => one instanceof PDFRawStream),
  });
  if (object instanceof PDFPageLeaf) {
    const contents = entryAt(object, 'Contents');
    return drawing(object, [contents, ...itemsOf(contents)], object.Resources());
  }
  if (object instanceof PDFRawStream) {
    const isDrawing = entryAt(object.dict, 'Subtype') === key('Form') || object.dict.has(key('Resources'));
    return isDrawing ? drawing(object.dict, [object]) : undefined;
  }
  const glyphs = entryAt(object, 'CharProcs');
  if (object instanceof PDFDict && glyphs instanceof PDFDict) return drawing(object, glyphs.values());
}

/** Many producers give all pages one list of all pictures. */
function keepUsedResources(drawing: Drawing) {
  const {owner, resources} = drawing;
  if (!(resources instanceof PDFDict)) return;
  const used = usedResources(drawing);
  const own = resources.clone();
  for (const kind of NAMED_RESOURCES.filter((one) => resources.has(key(one)))) {
    const kept = entriesOf(entryAt(resources, kind)).filter(([name]) => used.has(kind + name));
    own.set(key(kind), PDFDict.fromMapWithContext(new Map(kept), owner.context));
  }
  owner.set(key('Resources'), own);
}

/** As "Font/F1": what a drawing names, and what the drawings within it borrow because their own resources lack it. */
function usedResources(drawing: Drawing) {
  const used = new Set<string>();
  const entered = new Set<PDFObject | undefined>();
  /** `scopes` are the resources of the drawings on the way here, the innermost first. */
  const enter = (object: PDFObject | undefined, scopes: Drawing['resources'][]) => {
    if (entered.has(object)) return;
    entered.add(object);
    const inner = asDrawing(entryAt(object, 'SMask', 'G') ?? object);
    if (inner) read(inner.streams, [inner.resources, ...scopes]);
  };
  const read = (streams: PDFRawStream[], scopes: Drawing['resources'][]) => {
    for (const {name, kinds} of streams.flatMap(mentionsIn)) {
      for (const kind of kinds) {
        const found = scopes.map((scope) => resourceNamed(scope, kind, name));
        const nearest = found.findIndex(Boolean);
        if (nearest === scopes.length - 1) used.add(kind + name);
        if (nearest >= 0) enter(found[nearest], scopes);
      }
    }
  };
  read(drawing.streams, [drawing.resources]);
  for (const look of looksOf(drawing.owner)) enter(look, [drawing.resources]);
  return used;
}

function resourceNamed(resources: PDFObject | undefined, kind: string, name: PDFName) {
  const list = entryAt(resources, kind);
  return list instanceof PDFDict ? list.lookup(name) : undefined;
}

/** How a page's annotations look at rest; a check box has one look for each state. */
const looksOf = (page: PDFDict) =>
  itemsOf(entryAt(page, 'Annots')).flatMap((annotation) => {
    const look = entryAt(page.context.lookup(annotation), 'AP', 'N');
    return [look, ...entriesOf(look).map(([, state]) => page.context.lookup(state))];
  });

/** A name, and whether `Do` follows or may follow: after a comment, or in the page's next stream. */
const MENTION = /\/([^\0\t\n\f\r ()<>[\]{}/%]{0,127})(?=[\0\t\n\f\r ]*(Do|%|$)|)/g;
const ALL_BUT_PICTURES = NAMED_RESOURCES.filter((kind) => kind !== 'XObject');

/** A letterhead is drawn by every page, and read once. */
const knownMentions = new WeakMap<PDFRawStream, {name: PDFName; kinds: string[]}[]>();

/** Each list has its own names, so this page's font may be called as another page's picture is. */
function mentionsIn(stream: PDFRawStream) {
  let mentions = knownMentions.get(stream);
  if (!mentions) {
    const kindsByName = new Map<string, string[]>();
    for (const [, name, painter] of textOf(stream).matchAll(MENTION)) {
      if (painter !== undefined) kindsByName.set(name!, NAMED_RESOURCES);
      else if (!kindsByName.has(name!)) kindsByName.set(name!, ALL_BUT_PICTURES);
    }
    mentions = [...kindsByName].map(([name, kinds]) => ({name: key(unescaped(name)), kinds}));
    knownMentions.set(stream, mentions);
  }
  return mentions;
}

/** The library undoes an escape such as `#2d` in either case when it reads a file, but `key` only in upper case. */
const unescaped = (name: string) =>
  name.replace(/#([\da-f]{2})/gi, (_, hex) => String.fromCharCode(Number.parseInt(hex, 16)));

/** One character for each byte, as the library reads names. */
function textOf(stream: PDFRawStream) {
  if (stream.contents.length === 0) return '';
  if (hasPredictor(stream)) throw new Error('PDF_DRAWING_UNREADABLE');
  const bytes = decodePDFRawStream(stream).decode();
  let text = '';
  for (let at = 0; at < bytes.length; at += 0x4000) {
    text += Reflect.apply(String.fromCharCode, undefined, bytes.subarray(at, at + 0x4000));
  }
  return text;
}

/** The library's decoder skips this step of a filter and would answer with noise. */
function hasPredictor({dict}: PDFRawStream) {
  const parameters = entryAt(dict, 'DecodeParms');
  return [parameters, ...itemsOf(parameters)].some((one) => {
    const predictor = entryAt(dict.context.lookup(one), 'Predictor');
    return predictor instanceof PDFNumber && predictor.asNumber() > 1;
  });
}
