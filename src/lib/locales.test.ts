/*
 * Checks tables of addresses against the functions that turn them into routes, tabs and folders.
 * Both functions of the first table get the raw address, because the one for tabs reduces it to a
 * route itself.
 */
import {expect, test} from 'vitest';
import {getActiveNavigationPath, normalizeAppPathname, withSlash} from './locales.ts';

// Only one locale is cut off, in lower case and as a whole segment, and only one slash at the end.
// "/toolset" is under no tab, since a tab's route must be followed by "/" or by nothing.
test.each([
  ['/de/', '/', '/'],
  ['/de', '/', '/'],
  ['', '/', '/'],
  ['/de/index.html', '/', '/'],
  ['/zh-hant/tools/base64/', '/tools/base64', '/tools'],
  ['/tools/base64/index.html', '/tools/base64', '/tools'],
  ['/ja/favorites/', '/favorites', '/favorites'],
  ['/ko/about/', '/about', '/settings'],
  ['/terms/x', '/terms/x', '/settings'],
  ['/settings//', '/settings/', '/settings'],
  ['/de/404.html', '/404', null],
  ['/de/vok-qr/', '/vok-qr', null],
  ['/toolset', '/toolset', null],
  ['/DE/tools/', '/DE/tools', null],
  ['/de/de/tools/', '/de/tools', null],
  ['/dex/', '/dex', null],
])('the address %j is the route %j under the tab %j', (address, route, tab) => {
  expect(normalizeAppPathname(address)).toBe(route);
  expect(getActiveNavigationPath(address)).toBe(tab);
});

// The slash in "?a=/b" doesn't count as the end of the path.
test.each([
  ['/', '/'],
  ['/tools', '/tools/'],
  ['/tools/unit-converter#mode=unit', '/tools/unit-converter/#mode=unit'],
  ['/tools?a=/b', '/tools/?a=/b'],
])('the route %s lies in the folder %s', (href, address) => expect(withSlash(href)).toBe(address));
