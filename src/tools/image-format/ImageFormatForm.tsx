import words from '#texts/lib';
import texts from '#texts/tools/image-format';
import {FilePicker} from '../../files/FilePicker.tsx';
import {formatBytes} from '../../files/file-sizes.ts';
import type {ImageOutput} from '../../files/use-image-output.ts';
import {FormatButtons, ImageForm, ImageOutputActions, RunButton} from '../../forms/image-form/pieces.tsx';
import {fillText} from '../../lib/fill-text.ts';
import {LocalProcessingNote, ToolErrorNotice} from '../../ui/notices.tsx';
import {edition} from './edition.ts';
import {type Conversion, useConversion} from './use-conversion.ts';
import './image-format.css';

export function ImageFormatForm() {
  const conversion = useConversion();
  const Panels = edition.panels === 'separate' ? SeparatePanels : JointPanel;
  return (
    <ImageForm>
      <FilePicker
        accept="image/*"
        prompt={conversion.file?.name || texts.prompt}
        hint={texts.hint}
        buttonLabel={texts.choose}
        compact={!!conversion.file}
        onFiles={conversion.pick}
      />
      <ToolErrorNotice message={conversion.error} />
      <Panels {...conversion} />
      <LocalProcessingNote note={words.staysOnDevice} />
    </ImageForm>
  );
}

/** Source and result share a card, under a button that converts again. */
const JointPanel = ({file, format, output, processing, convertTo}: Conversion) => (
  <>
    <FormatButtons legend={texts.target} format={format} onPress={convertTo} />
    {file && (
      <RunButton isNext={!output && !processing} disabled={processing} onClick={() => convertTo(format)}>
        {texts.convert}
      </RunButton>
    )}
    {file && file.size > 0 && (
      <section className="result-card conversion-card" aria-busy={processing}>
        <SourceFigures file={file} />
        {output && (
          <>
            <p className="conversion-result" role="status">
              {fillText(texts.converted, figuresOf(output))}
            </p>
            <ImageOutputActions output={output} format={format} />
          </>
        )}
      </section>
    )}
  </>
);

/** The source stands above the formats and the result below them; the formats are the only buttons. */
const SeparatePanels = ({file, format, output, convertTo}: Conversion) => (
  <>
    {file && (
      <section className="result-card conversion-card">
        <SourceFigures file={file} />
      </section>
    )}
    <FormatButtons legend={texts.target} format={format} onPress={convertTo} />
    {output && (
      <section className="result-card conversion-card">
        <dl className="figures" aria-live="polite">
          <dt>{texts.converted}</dt>
          <dd>{fillText('{format} · {size}', figuresOf(output))}</dd>
        </dl>
        <ImageOutputActions output={output} format={format} />
      </section>
    )}
  </>
);

const figuresOf = ({formatLabel, blob}: ImageOutput) => ({format: formatLabel, size: formatBytes(blob.size)});

const SourceFigures = ({file}: {file: File}) => (
  <dl className="figures">
    <dt>{texts.originalFormat}</dt>
    <dd>{edition.formatLabel(file.type)}</dd>
    <dt>{texts.originalSize}</dt>
    <dd>{formatBytes(file.size)}</dd>
  </dl>
);
