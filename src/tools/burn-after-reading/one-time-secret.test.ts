import {afterEach, beforeEach, expect, test, vi} from 'vitest';
import {createNativeOneTimeSecret} from './one-time-secret.ts';

const shell = vi.hoisted(() => ({canReachWebService: vi.fn(), postJson: vi.fn()}));
vi.mock('../../files/native/http.ts', () => shell);

const accepted = {status: 201, data: {ok: true, expiresIn: 300}};
const outcomeOf = (text: string) =>
  createNativeOneTimeSecret(text).then(
    () => 'link',
    (error) => error.message,
  );

beforeEach(() => {
  shell.canReachWebService.mockReturnValue(true);
  shell.postJson.mockReset().mockResolvedValue(accepted);
});
afterEach(() => vi.restoreAllMocks());

test.each([
  ['1000 bytes', `${'密'.repeat(333)} `, true, 'link'],
  ['half a surrogate pair', '\ud83d', true, 'link'],
  ['1001 bytes', `${'密'.repeat(333)}  `, true, 'INVALID_NOTE_LENGTH'],
  ['white space', ' \n\u3000', true, 'INVALID_NOTE_LENGTH'],
  ['a word, off a phone', 'word', false, 'SERVICE_UNAVAILABLE'],
  ['too many bytes, off a phone', 'x'.repeat(1001), false, 'INVALID_NOTE_LENGTH'],
])('a note of %s', async (_, text, isOnPhone, outcome) => {
  shell.canReachWebService.mockReturnValue(isOnPhone);
  expect(await outcomeOf(text)).toBe(outcome);
  expect(shell.postJson).toHaveBeenCalledTimes(outcome === 'link' ? 1 : 0);
});

test.each([
  [429, accepted.data, 'RATE_LIMITED'],
  [200, accepted.data, 'SERVICE_UNAVAILABLE'],
  [201, {ok: true, expiresIn: 600}, 'SERVICE_UNAVAILABLE'],
  [201, {ok: true, expiresIn: '300'}, 'SERVICE_UNAVAILABLE'],
  [201, {ok: 1, expiresIn: 300}, 'SERVICE_UNAVAILABLE'],
  [201, '<html>', 'SERVICE_UNAVAILABLE'],
  [201, null, 'SERVICE_UNAVAILABLE'],
])('the answer %i %j is %s', async (status, data, outcome) => {
  shell.postJson.mockResolvedValue({status, data});
  expect(await outcomeOf('note')).toBe(outcome);
});

test('the code skips the bytes that would bias it, and the lifetime runs from before the post', async () => {
  const batchOf = (bytes: number[]) => () => Uint8Array.from(bytes) as never;
  vi.spyOn(crypto, 'getRandomValues')
    .mockImplementationOnce(batchOf([0, 240, 29, 255, 30, 239, 8, 10, 12, 17]))
    .mockImplementationOnce(batchOf([250, 21, 22, 1, 1, 1, 1, 1, 1, 1]));
  const clock = vi.spyOn(Date, 'now').mockReturnValue(1000);
  shell.postJson.mockImplementation(async () => {
    clock.mockReturnValue(9000);
    return accepted;
  });
  expect(await createNativeOneTimeSecret('note')).toEqual({
    url: 'https://quorvane.example/tools/burn-after-reading#A9A9J-MPVZ2',
    code: 'A9A9J-MPVZ2',
    expiresAt: 301_000,
  });
});
