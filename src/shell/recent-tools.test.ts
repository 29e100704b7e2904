import {expect, onTestFinished, test, vi} from 'vitest';
import {recordRecentToolVisit} from './recent-tools.ts';

test.each([
  ['a tool that is opened again moves to the front', 'abcb', 'bca'],
  ['the ninth tool pushes the oldest out', 'abcdefghi', 'ihgfedcb'],
])('%s', (_, visits, recent) => {
  let stored = '';
  vi.stubGlobal('window', new EventTarget());
  vi.stubGlobal('localStorage', {getItem: () => stored, setItem: (_key: string, list: string) => (stored = list)});
  onTestFinished(() => void vi.unstubAllGlobals());
  for (const slug of visits) recordRecentToolVisit(slug);
  expect(JSON.parse(stored)).toEqual([...recent]);
});
