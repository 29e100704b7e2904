import texts from '#texts/tools/xml-json';
import {ActionTextForm} from '../../forms/text-form/ActionTextForm.tsx';
import {failureReason} from '../../forms/text-form/failure-reason.ts';
import {fillText} from '../../lib/fill-text.ts';
import {jsonToXml} from './json-to-xml.ts';
import {parseXmlDocument} from './parse-xml.ts';
import {xmlToJson} from './xml-to-json.ts';

const XML_EXAMPLE = `<bookstore>
  <book id="1">
    <title>The Great Gatsby</title>
    <price>9.99</price>
  </book>
</bookstore>`;

const JSON_EXAMPLE = JSON.stringify(
  {bookstore: {book: {'@_id': '1', title: 'The Great Gatsby', price: '9.99'}}},
  null,
  2,
);

/** Nothing is shown that a parser would refuse, such as a prefix without its namespace. */
function jsonToCheckedXml(json: string) {
  const xml = jsonToXml(json);
  parseXmlDocument(xml);
  return xml;
}

const modes = [
  {key: 'xmlToJson', from: 'XML', to: 'JSON', placeholder: XML_EXAMPLE, convert: xmlToJson},
  {key: 'jsonToXml', from: 'JSON', to: 'XML', placeholder: JSON_EXAMPLE, convert: jsonToCheckedXml},
].map(({from, to, ...mode}) => ({
  ...mode,
  label: `${from} → ${to}`,
  inputLabel: fillText(texts.input, {format: from}),
  action: texts.convert,
  heading: fillText(texts.output, {format: to}),
  failure: (thrown: unknown) => fillText(texts.failed, {reason: failureReason(thrown) || texts.checkInput}),
}));

export const XmlJsonForm = () => <ActionTextForm modes={modes} rows={8} />;
