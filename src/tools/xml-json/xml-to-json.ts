/** An XML document as JSON. Every value stays a string, untrimmed; comments and processing instructions are left out. */
import {type JsonObject, type JsonValue, MAX_JSON_DEPTH, writeJson} from '../../lib/json.ts';
import {ATTRIBUTE_PREFIX, TEXT_KEY} from './json-keys.ts';
import {parseXmlDocument} from './parse-xml.ts';

/** An element takes two levels of JSON where it stands in a list. */
const MAX_XML_DEPTH = MAX_JSON_DEPTH / 2;

export function xmlToJson(xml: string) {
  const root = parseXmlDocument(xml).documentElement;
  return writeJson({[builtIn(root, 'nodeName')]: elementToJson(root, 1)}, 2);
}

/** The controls of an XHTML form hide its own properties by their names: `<input name="nodeName"/>`. */
const builtIn = <Key extends keyof Element>(element: Element, key: Key): Element[Key] =>
  Reflect.get(Element.prototype, key, element);

function elementToJson(element: Element, depth: number): JsonValue {
  if (depth > MAX_XML_DEPTH) throw new RangeError('XML_TOO_DEEP');
  const {text, children} = contentOf(element);
  const attributes = builtIn(element, 'attributes');
  if (!attributes.length && !children.length) return text;

  const record: JsonObject = Object.create(null);
  for (const {name, value} of attributes) record[ATTRIBUTE_PREFIX + name] = value;
  for (const child of children) {
    const name = builtIn(child, 'nodeName');
    const value = elementToJson(child, depth + 1);
    const earlier = record[name];
    if (Array.isArray(earlier)) earlier.push(value);
    else record[name] = earlier === undefined ? value : [earlier, value];
  }
  // White space between child elements is only their indentation.
  if (children.length ? text.trim() : text) record[TEXT_KEY] = text;
  return record;
}

function contentOf(element: Element) {
  // What stands in an XHTML template is kept apart from the tree.
  const nodes = [
    ...(element instanceof HTMLTemplateElement ? element.content.childNodes : builtIn(element, 'childNodes')),
  ];
  const pieces = nodes.filter((node) => node instanceof Text); // CDATA sections too
  return {text: pieces.map(({data}) => data).join(''), children: nodes.filter((node) => node instanceof Element)};
}
