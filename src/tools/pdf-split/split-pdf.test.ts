import {expect, test} from 'vitest';
import '../../files/pdf/documents.ts'; // comes on demand, and on a busy machine would take the test's time
import {buildSplitArchive} from './split-pdf.ts';

const SHARED_PICTURES = `%PDF-1.7
1 0 obj <</Type/Catalog/Pages 2 0 R>> endobj
2 0 obj <</Type/Pages/Kids[3 0 R]/Count 1/Resources<</XObject<</A 5 0 R/B 6 0 R>>>>>> endobj
3 0 obj <</Type/Page/Parent 2 0 R/Contents 4 0 R>> endobj
4 0 obj <</Length 5>> stream\n/A Do\nendstream endobj
5 0 obj <</Length 5>> stream\nDRAWN\nendstream endobj
6 0 obj <</Length 6>> stream\nSECRET\nendstream endobj
trailer <</Root 1 0 R>> %%EOF`;

test('the archive holds, uncompressed, only what its pages draw', async () => {
  const {output} = await buildSplitArchive(new File([SHARED_PICTURES], '.pdf'), [[0]]);
  expect(output.filename).toBe('file-split.zip');
  expect((await output.blob.text()).match(/DRAWN|SECRET/g)).toEqual(['DRAWN']);
});
