/** An XML document as JSON. Every value stays a string, untrimmed; comments and processing instructions are left out. */
import {type JsonObject, type JsonValue, MAX_JSON_DEPTH, writeJson} from '../../lib/json.ts';
import {ATTRIBUTE_PREFIX, TEXT_KEY} from './json-keys.ts';
import {parseXmlDocument} from './parse-xml.ts';

/** An element takes two levels of JSON where it stands in a list. */
const MAX_XML_DEPTH = MAX_JSON_DEPTH / 2;

export function xmlToJson(xml: string) {
  const root = parseXmlDocument(xml).documentElement;
  return writeJson({[root.nodeName]: elementToJson(root, 1)}, 2);
}

function elementToJson(element: Element, depth: number): JsonValue {
  if (depth > MAX_XML_DEPTH) throw new RangeError('XML_TOO_DEEP');
  const {text, children} = contentOf(element);
  if (!element.hasAttributes() && !children.length) return text;

  const record: JsonObject = Object.create(null);
  for (const name of element.getAttributeNames()) record[ATTRIBUTE_PREFIX + name] = element.getAttribute(name);
  for (const child of children) {
    const value = elementToJson(child, depth + 1);
    const earlier = record[child.nodeName];
    if (Array.isArray(earlier)) earlier.push(value);
    else record[child.nodeName] = earlier === undefined ? value : [earlier, value];
  }
  // White space between child elements is only their indentation.
  if (children.length ? text.trim() : text) record[TEXT_KEY] = text;
  return record;
}

function contentOf(element: Element) {
  // What stands in an XHTML template is kept apart from the tree.
  const nodes = [...(element instanceof HTMLTemplateElement ? element.content : element).childNodes];
  const pieces = nodes.filter((node) => node instanceof Text); // CDATA sections too
  return {text: pieces.map(({data}) => data).join(''), children: nodes.filter((node) => node instanceof Element)};
}
