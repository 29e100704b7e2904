import {afterEach, expect, test, vi} from 'vitest';
import {generateUuids} from './uuid.ts';

afterEach(() => vi.unstubAllGlobals());

test.each([
  ['default', /^[0-9a-f]{8}-[0-9a-f]{4}-4[0-9a-f]{3}-[89ab][0-9a-f]{3}-[0-9a-f]{12}$/],
  ['no-dash', /^[0-9a-f]{12}4[0-9a-f]{3}[89ab][0-9a-f]{15}$/],
  ['upper', /^[0-9A-F]{8}(-[0-9A-F]{4}){3}-[0-9A-F]{12}$/],
] as const)('fifty different ones in the format %s', (format, form) =>
  expect(new Set(generateUuids(50, format).filter((uuid) => form.test(uuid))).size).toBe(50),
);

test.each([
  [0x00, '00000000-0000-4000-8000-000000000000'],
  [0xff, 'ffffffff-ffff-4fff-bfff-ffffffffffff'],
])('without randomUUID, only version and variant are laid over random bytes of %i', (byte, uuid) => {
  vi.stubGlobal('crypto', {getRandomValues: (bytes: Uint8Array) => bytes.fill(byte)});
  expect(generateUuids(1, 'default')).toEqual([uuid]);
});
