/** Cuts the ties between a document's pages, so that whoever is handed one page can't dig the others out of it. */
import {
  decodePDFRawStream,
  PDFDict,
  type PDFDocument,
  type PDFName,
  PDFNull,
  PDFNumber,
  type PDFObject,
  PDFPageLeaf,
  PDFPageTree,
  PDFRawStream,
} from '@cantoo/pdf-lib';
import {entriesOf, entryAt, itemsOf, key} from './objects.ts';

/** The lists of resources that are used only where a drawing names them (ISO 32000-1, 7.8.3). */
const NAMED_RESOURCES = ['XObject', 'Pattern', 'Shading', 'ExtGState', 'Font', 'Properties'];

/**
 * Never drawn, and about more than one page: an article's other columns, attached files, and the private data of a
 * drawing program, which may be the whole document once more.
 */
const TIES = ['B', 'AF', 'PieceInfo'].map(key);

/** A page, a form, a pattern or a font of drawn glyphs. */
type Drawing = {owner: PDFDict; resources: PDFObject | undefined; streams: PDFRawStream[]};

/** Changes the source. Throws at a drawing that it can't read, since what that one needs is then unknown. */
export function separatePages(source: PDFDocument) {
  const pages = new Set<PDFObject>(source.getPages().map(({node}) => node));
  for (const [ref, object] of source.context.enumerateIndirectObjects()) {
    const drawing = asDrawing(object);
    const isRemovedPage = object instanceof PDFPageLeaf && !pages.has(object);
    // A signature may lead to the catalogue and a link to the structure tree, and those lead to everything.
    if (isRemovedPage || object === source.catalog || isStructureElement(object)) {
      source.context.assign(ref, PDFNull);
    } else if (drawing) {
      keepUsedResources(drawing);
      for (const tie of TIES) drawing.owner.delete(tie);
    } else if (object instanceof PDFDict && !(object instanceof PDFPageTree)) {
      object.delete(key('Kids')); // a form field's way to its siblings and their values
    }
  }
}

const isStructureElement = (object: PDFObject) =>
  object instanceof PDFDict && ['S', 'P', 'K'].every((name) => object.has(key(name)));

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
  const used = usedNames(drawing);
  const own = resources.clone();
  for (const kind of NAMED_RESOURCES.filter((one) => resources.has(key(one)))) {
    const kept = entriesOf(entryAt(resources, kind)).filter(([name]) => used.has(name));
    own.set(key(kind), PDFDict.fromMapWithContext(new Map(kept), owner.context));
  }
  owner.set(key('Resources'), own);
}

/** What a drawing names, and what the drawings within it borrow because their own resources lack it. */
function usedNames({resources, streams}: Drawing) {
  const used = new Set(streams.flatMap(namesIn));
  for (const name of used) {
    for (const inner of resourcesNamed(resources, name).flatMap((one) => asDrawing(one) ?? [])) {
      for (const innerName of inner.streams.flatMap(namesIn)) {
        if (resourcesNamed(inner.resources, innerName).length === 0) used.add(innerName);
      }
    }
  }
  return used;
}

const resourcesNamed = (resources: PDFObject | undefined, name: PDFName) =>
  NAMED_RESOURCES.flatMap((kind) => {
    const list = entryAt(resources, kind);
    return (list instanceof PDFDict && list.lookup(name)) || [];
  });

/** A letterhead is drawn by every page, and read once. */
const knownNames = new WeakMap<PDFRawStream, PDFName[]>();

function namesIn(stream: PDFRawStream) {
  let names = knownNames.get(stream);
  if (!names) {
    const written = new Set(textOf(stream).match(/\/[^\0\t\n\f\r ()<>[\]{}/%]{0,127}/g));
    names = [...written].map((name) => key(name.slice(1)));
    knownNames.set(stream, names);
  }
  return names;
}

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
