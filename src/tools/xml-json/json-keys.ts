/** How JSON holds what XML has beside child elements. No element can bear such a name. */

export const ATTRIBUTE_PREFIX = '@_';
export const TEXT_KEY = '#text';
