/** Any JSON value as an indented XML document. Names and characters are tested here, namespaces only by a parser. */
import {BoundedText} from '../../lib/bounded-text.ts';
import {isJsonObject, type JsonObject, type JsonValue, readJson, writeJson} from '../../lib/json.ts';
import {ATTRIBUTE_PREFIX, TEXT_KEY} from './json-keys.ts';
import {escapeXml, isXmlName} from './xml-rules.ts';

const DECLARATION = '<?xml version="1.0" encoding="UTF-8"?>';

type Child = [name: string, value: JsonValue];

export function jsonToXml(json: string) {
  const [name, content] = chooseRoot(readJson(json));
  return `${DECLARATION}\n${writeXmlElement(name, content, 0).trimEnd()}`;
}

const namesChild = (key: string) => key !== TEXT_KEY && !key.startsWith(ATTRIBUTE_PREFIX);

/** A document has exactly one root, so only a value that stands for one element names its own. */
function chooseRoot(value: JsonValue): Child {
  if (Array.isArray(value)) return ['root', {item: value}];
  const [only, another] = isJsonObject(value) ? Object.entries(value) : [];
  return only && !another && namesChild(only[0]) && !Array.isArray(only[1]) ? only : ['root', value];
}

/** A list gives one element for each of its values. */
function writeXmlElement(name: string, value: JsonValue, depth: number, lineEnd = '\n'): string {
  if (!isXmlName(name)) throw new Error('Invalid XML name');
  if (Array.isArray(value)) {
    return writeSiblings(
      value.map((item) => [name, item]),
      depth,
      lineEnd,
    );
  }
  const indent = '  '.repeat(depth);
  if (value === null) return `${indent}<${name} />${lineEnd}`;
  if (!isJsonObject(value)) return `${indent}<${name}>${escapeXml(textOf(value), false)}</${name}>${lineEnd}`;

  const {attributes, text, children} = takeApart(value);
  const start = `${indent}<${name}${attributes}`;
  // Beside text, line ends and indentation would become part of it.
  if (text) return `${start}>${text}${writeSiblings(children, 0, '')}</${name}>${lineEnd}`;
  const content = writeSiblings(children, depth + 1, '\n');
  return content ? `${start}>\n${content}${indent}</${name}>${lineEnd}` : `${start} />${lineEnd}`;
}

function writeSiblings(siblings: Child[], depth: number, lineEnd: string) {
  const xml = new BoundedText();
  for (const [name, value] of siblings) xml.add(writeXmlElement(name, value, depth, lineEnd));
  return xml.toString();
}

/** Attributes and text come out written, the children as they are. */
function takeApart(object: JsonObject) {
  let attributes = '';
  let text = '';
  const children: Child[] = [];
  for (const [key, value] of Object.entries(object)) {
    if (namesChild(key)) children.push([key, value]);
    else if (key === TEXT_KEY) text = escapeXml(textOf(value), false);
    else attributes += writeAttribute(key.slice(ATTRIBUTE_PREFIX.length), value);
  }
  return {attributes, text, children};
}

function writeAttribute(name: string, value: JsonValue) {
  if (!isXmlName(name)) throw new Error('Invalid XML attribute name');
  return ` ${name}="${escapeXml(textOf(value), true)}"`;
}

/** An attribute or a text has no room for elements, so an object stands there as JSON. */
function textOf(value: JsonValue): string {
  if (Array.isArray(value)) return value.map((item) => textOf(item ?? '')).join(',');
  return typeof value === 'string' ? value : writeJson(value);
}
