/** The example line of a tool card: one small picture per kind of work. Decorative, hidden from assistive technology. */
import type {ComponentType} from 'react';
import texts from '#texts/browser';
import type {ToolEntry} from '../shell/catalogue/catalogue.ts';
import {getToolCardExample, splitToolCardExample} from './card-examples.ts';
import './tool-card-preview.css';

type ToolCardPreviewKind = 'code' | 'file' | 'image' | 'qr' | 'security' | 'color' | 'conversion';

const QR_PREVIEW_SLUGS = ['qr-code', 'qr-reader', 'optical-transfer'];
const SECURITY_PREVIEW_SLUGS = ['password-gen', '2fa-authenticator'];
const FILE_PREVIEW_SLUGS = ['pdf-merge', 'pdf-split', 'image-to-pdf', 'id-card-a4'];
const IMAGE_PREVIEW_SLUGS = ['image-privacy', 'image-compress', 'image-resize', 'image-crop', 'image-format'];
const CODE_PREVIEW_SLUGS = [
  'regex-test',
  'cron-gen',
  'html-escape',
  'case-convert',
  'markdown-preview',
  'json-formatter',
  'json-to-ts',
  'js-formatter',
  'css-formatter',
  'sql-format',
  'json-escape',
  'xml-json',
];

const kinds = new Map<string, ToolCardPreviewKind>([
  ['color-convert', 'color'],
  ...QR_PREVIEW_SLUGS.map((slug) => [slug, 'qr'] as const),
  ...SECURITY_PREVIEW_SLUGS.map((slug) => [slug, 'security'] as const),
  ...FILE_PREVIEW_SLUGS.map((slug) => [slug, 'file'] as const),
  ...IMAGE_PREVIEW_SLUGS.map((slug) => [slug, 'image'] as const),
  ...CODE_PREVIEW_SLUGS.map((slug) => [slug, 'code'] as const),
]);

export const previewKindOf = (slug: string) => kinds.get(slug) ?? 'conversion';

type Example = {input: string; output: string};

const CodePreview = ({input, output}: Example) => (
  <div className="tool-preview-split tool-preview-code">
    <div>
      <span className="tool-preview-label tool-preview-label-input">{texts.input}</span>
      {input}
    </div>
    <b>→</b>
    <div>
      <span className="tool-preview-label tool-preview-label-output">{texts.output}</span>
      {output}
    </div>
  </div>
);

const FilePreview = ({input, output}: Example) => (
  <div className="tool-preview-inline">
    <span className="tool-preview-files">
      <i />
      <i />
    </span>
    <b className="tool-preview-red">→</b>
    <OutputFirst input={input} output={output} />
  </div>
);

const ImagePreview = ({input, output}: Example) => (
  <div className="tool-preview-inline">
    <span className="tool-preview-image">
      <i />
      <i />
      <i />
    </span>
    <b className="tool-preview-violet">→</b>
    <OutputFirst input={input} output={output} />
  </div>
);

const OutputFirst = ({input, output}: Example) => (
  <span className="tool-preview-copy">
    <strong>{output}</strong>
    <small>{input}</small>
  </span>
);

/** A picture of a QR code, row by row; three corners look like finder patterns. */
const QR_MARK_ROWS = [
  '111010111',
  '101110101',
  '111010111',
  '000111000',
  '101010101',
  '011101110',
  '111010101',
  '101111010',
  '111001111',
];
const qrMarkCells = [...QR_MARK_ROWS.join('')].map((cell, index) => ({id: index, isFilled: cell === '1'}));

const QrMark = () => (
  <span className="tool-preview-qr-mark">
    {qrMarkCells.map(({id, isFilled}) => (
      <i key={id} data-filled={isFilled} />
    ))}
  </span>
);

const QrPreview = ({output}: Example) => (
  <div className="tool-preview-inline">
    <QrMark />
    <span className="tool-preview-result">{output}</span>
  </div>
);

const SecurityPreview = ({output}: Example) => (
  <div className="tool-preview-security">
    <div>
      <span>{output}</span>
      <small>{texts.local}</small>
    </div>
    <span className="tool-preview-strength">
      <i />
      <i />
      <i />
      <i />
    </span>
  </div>
);

const COLOR_PREVIEW_SWATCHES = ['#5DE4C7', '#6CB4EE', '#B197FC'];

const ColorPreview = ({output}: Example) => (
  <div className="tool-preview-inline tool-preview-colors">
    {COLOR_PREVIEW_SWATCHES.map((color) => (
      <i key={color} style={{background: color}} />
    ))}
    <span>{output}</span>
  </div>
);

const ConversionPreview = ({input, output}: Example) => (
  <div className="tool-preview-conversion">
    <span>{input}</span>
    <b>→</b>
    <span>{output}</span>
  </div>
);

const renderers: Record<ToolCardPreviewKind, ComponentType<Example>> = {
  code: CodePreview,
  file: FilePreview,
  image: ImagePreview,
  qr: QrPreview,
  security: SecurityPreview,
  color: ColorPreview,
  conversion: ConversionPreview,
};

export function ToolCardPreview({tool}: {tool: ToolEntry}) {
  const kind = previewKindOf(tool.slug);
  const Preview = renderers[kind];
  return (
    <div aria-hidden="true" className="tool-card-preview" data-tool-card-preview={kind}>
      <Preview {...splitToolCardExample(getToolCardExample(tool.slug))} />
    </div>
  );
}
