import {decodePDFRawStream, PDFDocument, PDFRawStream} from '@cantoo/pdf-lib';
import {describe, expect, test} from 'vitest';
import {createPdf, readPdf, separatePages} from './documents.ts';
import {entryAt, itemsOf} from './objects.ts';

type Objects = Record<number, string>;

const stream = (content: string, entries = '') =>
  `<<${entries}/Length ${content.length}>>\nstream\n${content}\nendstream`;
const form = (content: string, entries = '') => stream(content, `/Subtype/Form/BBox[0 0 9 9]${entries}`);
const catalog = (entries = '') => `<</Type/Catalog/Pages 2 0 R${entries}>>`;
const page = (contents: number, entries = '') => `<</Type/Page/Parent 2 0 R/Contents ${contents} 0 R${entries}>>`;

/** Two pages, objects 3 and 4, that draw 5 and 6 with the resources 7. The first is kept, the second is secret. */
function write(changes: Objects = {}, trailer = '') {
  const objects: Objects = {
    1: catalog(),
    2: '<</Type/Pages/Kids[3 0 R 4 0 R]/Count 2/MediaBox[0 0 99 99]/Resources 7 0 R>>',
    3: page(5),
    4: page(6),
    5: stream('(KEPT) Tj'),
    6: stream('(SECRET) Tj'),
    7: '<<>>',
    ...changes,
  };
  const body = Object.entries(objects).map(([number, object]) => `${number} 0 obj\n${object}\nendobj\n`);
  return `%PDF-1.7\n${body.join('')}trailer\n<</Root 1 0 R${trailer}>>\n%%EOF\n`;
}

const read = (text: string) => readPdf(new Blob([text]));

async function firstPageOf(changes: Objects) {
  const source = await read(write(changes));
  await separatePages(source);
  const part = await createPdf();
  part.addPagesOf(source, [0]);
  return PDFDocument.load(await part.save());
}

/** All that a curious reader could dig out. */
const everythingIn = ({context}: PDFDocument) =>
  context
    .enumerateIndirectObjects()
    .map(([, object]) =>
      object instanceof PDFRawStream ? new TextDecoder().decode(decodePDFRawStream(object).decode()) : `${object}`,
    )
    .join('\n');

describe('a page that is cut out keeps what it shows and nothing of', () => {
  const annotated = (annotation: string) => ({3: page(5, '/Annots[8 0 R]'), 8: `<<${annotation}>>`});
  test.each<[string, Objects]>([
    ['the page that it links to', annotated('/Subtype/Link/Dest[4 0 R/Fit]')],
    ['a page that was removed before', {...annotated('/Subtype/Link/Dest[9 0 R/Fit]'), 9: page(6)}],
    [
      'the pictures in a list for all pages',
      {5: stream('/A Do'), 7: '<</XObject<</A 8 0 R/B 9 0 R>>>>', 8: form('(KEPT)'), 9: form('(SECRET)')},
    ],
    [
      'the list that its forms share or borrow from',
      {
        5: stream('/A Do'),
        7: '<</XObject<</A 8 0 R/B 9 0 R/C 10 0 R/D 11 0 R>>>>',
        8: form('/C Do', '/Resources 7 0 R'),
        9: form('(SECRET)'),
        10: form('/D Do'),
        11: form('(KEPT)'),
      },
    ],
    [
      'a field beside its own',
      {
        ...annotated('/Subtype/Widget/Parent 9 0 R/V(KEPT)'),
        5: stream(''),
        9: '<</T(form)/Kids[8 0 R 10 0 R]>>',
        10: '<</Parent 9 0 R/V(SECRET)>>',
      },
    ],
    [
      'a field that its button resets',
      {
        ...annotated('/Subtype/Widget/A<</S/ResetForm/Fields[9 0 R]>>'),
        4: page(6, '/Annots[10 0 R]'),
        9: '<</V(SECRET)/Kids[10 0 R]>>',
        10: '<</Subtype/Widget/Parent 9 0 R>>',
      },
    ],
    [
      'the catalogue that its signature covers',
      {...annotated('/Subtype/Widget/V<</Reference[<</Data 1 0 R>>]>>'), 1: catalog('/Outlines<</Title(SECRET)>>')},
    ],
    [
      'the structure tree',
      {...annotated('/Subtype/Link/A<</SD[9 0 R/Fit]>>'), 9: '<</S/P/P 1 0 R/K 0/ActualText(SECRET)>>'},
    ],
    [
      'the structure tree around an empty element',
      {
        ...annotated('/Subtype/Link/A<</SD[10 0 R/Fit]>>'),
        9: '<</Type/StructTreeRoot/K[10 0 R<</S/Figure/Alt(SECRET)>>]>>',
        10: '<</S/H1/P 9 0 R>>',
      },
    ],
    [
      'a picture that is called as its font is',
      {5: stream('/A 9 Tf'), 7: '<</Font<</A<</Name(KEPT)>>>>/XObject<</A 8 0 R>>>>', 8: form('(SECRET)')},
    ],
    [
      'the pictures among its field’s resources',
      {...annotated('/Subtype/Widget/DR 7 0 R'), 7: '<</XObject<</A 9 0 R>>>>', 9: form('(SECRET)')},
    ],
    [
      'the choice made on that page in its group of buttons',
      {
        ...annotated('/Subtype/Widget/Parent 9 0 R/AS/KEPT'),
        4: page(6, '/Annots[10 0 R]'),
        9: '<</Parent 11 0 R/V/SECRET/Opt[(SECRET)]/Kids[8 0 R 10 0 R]>>',
        10: '<</Subtype/Widget/Parent 9 0 R/AS/SECRET>>',
        11: '<</FT/Btn/Kids[9 0 R]>>',
      },
    ],
    [
      'the names of its layers',
      {
        ...annotated('/Subtype/Link/A<</S/SetOCGState/State[/Toggle 9 0 R 10 0 R]>>'),
        1: catalog(
          '/OCProperties<</OCGs[9 0 R 10 0 R]/D<</OFF[9 0 R 10 0 R]/Order[(SECRET)10 0 R]/AS[<</OCGs[9 0 R 10 0 R]>>]>>>>',
        ),
        3: page(5, '/Resources<</Properties<</A 9 0 R>>>>/Annots[8 0 R]'),
        5: stream('/OC /A BDC EMC'),
        9: '<</Type/OCG/Name(KEPT)>>',
        10: '<</Type/OCG/Name(SECRET)>>',
      },
    ],
    [
      'the others to whom a mail merge is addressed',
      {3: page(5, '/DPart 9 0 R'), 9: '<</Parent 10 0 R>>', 10: '<</DParts[[9 0 R<</DPM<</Name(SECRET)>>>>]]>>'},
    ],
    ['a drawing program’s private copy', {3: page(5, '/PieceInfo<</Editor<</Private 6 0 R>>>>')}],
  ])('%s', async (_, changes) => {
    const found = everythingIn(await firstPageOf(changes));
    expect(found).toContain('KEPT');
    expect(found).not.toContain('SECRET');
  });
});

test.each<[string, Objects]>([
  ['by an escaped name', {5: stream('/A#2db Do')}],
  [
    'across two streams',
    {3: '<</Type/Page/Parent 2 0 R/Contents[5 0 R 10 0 R]>>', 5: stream('/A-b'), 10: stream('Do')},
  ],
  ['in a soft mask', {5: stream('/G gs')}],
  [
    'with a font whose glyphs are called as the entries of a structure element are',
    {
      5: stream('/F 9 Tf'),
      7: '<</Font<</F 10 0 R>>>>',
      10: '<</Subtype/Type3/CharProcs 11 0 R>>',
      11: '<</S 8 0 R/P 9 0 R/K 9 0 R>>',
    },
  ],
  ['in a stamp', {3: page(5, '/Annots[<</Subtype/Stamp/AP<</N 9 0 R>>>>]')}],
])('a page keeps a picture that it draws %s', async (_, changes) => {
  const part = await firstPageOf({
    7: '<</XObject<</A-b 8 0 R>>/ExtGState<</G<</SMask<</G 9 0 R>>>>>>>>',
    8: form('(PICTURE)'),
    9: form('/A-b Do'),
    ...changes,
  });
  expect(everythingIn(part)).toContain('PICTURE');
});

test.each(['/Filter/Unknown', '/Filter/ASCIIHexDecode/DecodeParms<</Predictor 12>>'])(
  'a page drawn with %s is not handed out without its pictures',
  (entries) => expect(firstPageOf({5: stream('00', entries)})).rejects.toThrow(),
);

test.each(['/OFF[8 0 R]', '/BaseState/OFF/ON[9 0 R]'])('a layer that is off by %s stays off', async (state) => {
  const {catalog: root, context} = await firstPageOf({
    1: catalog(`/OCProperties<</OCGs[8 0 R 9 0 R]/D<<${state}>>>>`),
    3: page(5, '/Resources<</Properties<</A 10 0 R/B 9 0 R>>>>'),
    5: stream('/OC /A BDC EMC /OC /B BDC EMC'),
    8: '<</Type/OCG/Name(Draft)>>',
    9: '<</Type/OCG/Name(Text)>>',
    10: '<</Type/OCMD/OCGs[8 0 R]>>',
  });
  const off = itemsOf(entryAt(root, 'OCProperties', 'D', 'OFF'));
  expect(off.map((layer) => `${entryAt(context.lookup(layer), 'Name')}`)).toEqual(['(Draft)']);
});

test.each([
  ['by request', '/NeedAppearances true', 'true'],
  ['by having none', '', 'undefined'],
])('a field that leaves its look to the reader %s keeps its font and alignment', async (_, request, kept) => {
  const part = await firstPageOf({
    1: catalog(`/AcroForm<<${request}/DA(/F 9 Tf)/Q 2/DR<</Font<</F<</BaseFont/Own>>>>>>>>`),
    3: page(5, '/Annots[8 0 R]'),
    8: '<</Subtype/Widget/FT/Tx/V(Ada)>>',
  });
  const field = part.getPage(0).node.Annots()!.lookup(0);
  const ownForm = entryAt(part.catalog, 'AcroForm');
  expect(`${entryAt(field, 'DA')} ${entryAt(field, 'Q')}`).toBe('(/F 9 Tf) 2');
  expect(`${entryAt(ownForm, 'NeedAppearances')}`).toBe(kept);
  expect(`${entryAt(ownForm, 'DR', 'Font', 'F', 'BaseFont')}`).toBe('/Own');
});

test('a button within a group has with it what some readers look for in the widget alone', async () => {
  const part = await firstPageOf({
    3: page(5, '/Annots[8 0 R]'),
    8: '<</Subtype/Widget/Parent 9 0 R/AS/Yes>>',
    9: '<</Parent 10 0 R/V/Yes/Kids[8 0 R]>>',
    10: '<</FT/Btn/Ff 49152/Kids[9 0 R]>>',
  });
  const widget = part.getPage(0).node.Annots()!.lookup(0);
  expect(['FT', 'Ff', 'V'].map((name) => `${entryAt(widget, name)}`)).toEqual(['/Btn', '49152', '/Yes']);
});

describe('a stream whose length is an object of its own', () => {
  const contentsWith = async (content: string, objects: Objects) => {
    const source = await read(write({6: stream(content).replace(/Length \d+/, 'Length 8 0 R'), ...objects}));
    return (source.getPage(1).node.Contents() as PDFRawStream).getContentsString();
  };
  const words = '(a stream of words, endstream) Tj\r';

  test.each<[string, Objects]>([
    ['behind it', {8: `${words.length}`}],
    ['among packed objects', {9: stream(`8 0 ${words.length}`, '/Type/ObjStm/N 1/First 4')}],
    ['in a later version', {8: `3\nendobj\n8 0 obj\n${words.length}`}],
  ])('%s is whole, whatever its words', async (_, objects) => expect(await contentsWith(words, objects)).toBe(words));

  test.each<[string, Objects]>([
    ['too small', {8: '3'}],
    ['beyond the file', {8: '99999'}],
    ['a way back to the stream before', {9: stream('8 0 -50', '/Type/ObjStm/N 1/First 4')}],
    ['such a way by itself', {6: '<</Length -48>>\nstream\n(KEPT) Tj\nendstream'}],
    ['a way back to itself', {8: '8 0 R'}],
  ])('that is %s ends at the next "endstream"', async (_, objects) =>
    expect(await contentsWith('(KEPT) Tj', objects)).toBe('(KEPT) Tj'),
  );
});

test.each([
  ['no PDF', 'Dear reader, %%EOF'],
  ['encrypted', write({8: '<</Filter/Standard>>'}, '/Encrypt 8 0 R')],
  ['cut off between two objects', write().split('7 0 obj')[0]!],
  ['broken within an object', write({7: '<</Font ]>>'})],
  ['without its list of pages', write({2: 'null'})],
  ['short of a page', write({4: 'null'})],
  ['short of a page’s contents', write({4: page(99)})],
])('a file that is %s is refused', (_, text) => expect(read(text)).rejects.toThrow());

test('an object without a value or padding after the end is no damage, and a document without pages gets no blank one', async () => {
  const empty = await read(write({2: '<</Type/Pages/Kids[]/Count 0>>', 8: ''}) + '\0'.repeat(5000));
  const copy = await createPdf();
  copy.addPagesOf(empty);
  expect((await PDFDocument.load(await copy.save())).getPageCount()).toBe(0);
});
