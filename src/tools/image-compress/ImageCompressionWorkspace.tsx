/** The compressor. It has no button: the result follows the image and the settings. */

import {type ReactNode, type Ref, useMemo, useState} from 'react';
import fileTexts from '#texts/files';
import texts from '#texts/tools/image-compress';
import {FileOutputActions} from '../../files/FileOutputActions.tsx';
import {SharedImagePicker} from '../../files/SharedImagePicker.tsx';
import {useSharedImagesMode} from '../../files/use-shared-images.ts';
import {formatSize} from '../../forms/image-form/picture.ts';
import {ImageForm} from '../../forms/image-form/pieces.tsx';
import {naturalSize} from '../../lib/canvas.ts';
import {PublicToolShare} from '../../shell/PublicToolShare.tsx';
import {ToolErrorNotice} from '../../ui/notices.tsx';
import {StatusLine} from '../../ui/StatusLine.tsx';
import {useRevealed} from '../../ui/use-revealed.ts';
import {type Choices, CompressionControls, initialChoices, targetBytes} from './CompressionControls.tsx';
import type {CompressionSource} from './compress-image.ts';
import {formatImageSize, sizeChange} from './image-sizes.ts';
import {type CompressedImage, type CompressionRequest, useCompression} from './use-compression.ts';
import {useCompressionSource} from './use-compression-source.ts';
import './image-compress.css';

/** A `preparedFile` is another tool's finished image, and takes the picker's place. */
export function ImageCompressionWorkspace({preparedFile}: {preparedFile?: File}) {
  // Both modes' settings live here, above the controls, so they outlast the fields that are taken
  // away on a change of mode.
  const [choices, setChoices] = useState(initialChoices);
  const {source, message, isReading, pick} = useCompressionSource(preparedFile);
  const request = useRequest(source, choices);
  const outcome = useCompression(request);
  // Decides how the result is offered: shared or prepared images get renaming and page previews,
  // others get the tool's own share link.
  const isShared = useSharedImagesMode() || !!preparedFile;
  const result = outcome?.result;
  // Reading comes first, as there is no request without a source. With neither a reading nor an
  // open request this is false or undefined, which React renders as nothing.
  const waitingText = isReading ? texts.reading : request && !outcome && texts.working;
  // Once for each image: the settings must not slide away under the finger that tries them.
  const card = useRevealed(result && source);

  return (
    <ImageForm>
      <CompressionControls choices={choices} onChange={(changes) => setChoices({...choices, ...changes})} />
      {!preparedFile && (
        <SharedImagePicker
          tool="image-compress"
          accept="image/*"
          prompt={source?.file.name ?? texts.prompt}
          hint={texts.hint}
          buttonLabel={source ? texts.change : texts.choose}
          compact={!!source}
          onFiles={pick}
        />
      )}
      <StatusLine busy={!result} unseen={!!result}>
        {result ? `${texts.output} · ${measures(result)}` : waitingText}
      </StatusLine>
      <ToolErrorNotice message={message ?? outcome?.failure ?? ''} />
      {source && result && <ResultCard ref={card} source={source} result={result} isShared={isShared} />}
    </ImageForm>
  );
}

/** Stays the same for choices that mean the same, such as "1 MB" and a custom 1000 KB. */
function useRequest(source: CompressionSource | undefined, choices: Choices) {
  // `limit` and `customLimit` are left out on purpose: only the bytes they amount to may count as
  // a change.
  const {mode, format, quality} = choices;
  // A number compares by value in the dependency list, so two ways of writing one limit leave the
  // request as it is.
  const bytes = targetBytes(choices);
  // The values of both modes are listed, though each mode uses only its own. The controls of the
  // other mode are hidden, so its values don't change meanwhile.
  return useMemo((): CompressionRequest | undefined => {
    if (!source) return undefined;
    // Comes before the check of the bytes, so an invalid custom limit left behind in the other
    // mode doesn't block this one.
    if (mode === 'quality') return {source, settings: {mode, format, quality}};
    // An invalid limit gives no request, and therefore no "working" text either.
    return bytes === null ? undefined : {source, settings: {mode, bytes}};
  }, [source, mode, format, quality, bytes]);
}

/**
 * Shared by the status line and the card, so that both state the same weight and pixels.
 */
const measures = (result: CompressedImage) => `${formatImageSize(result.blob.size)} · ${formatSize(result)}`;

type ResultProps = {ref: Ref<HTMLElement>; source: CompressionSource; result: CompressedImage; isShared: boolean};

/**
 * Sets the result beside its source. An `original` result is the source's own bytes, so it gets a
 * note in place of a change in percent.
 */
function ResultCard({ref, source: {file, image}, result, isShared}: ResultProps) {
  const fullSize = naturalSize(image);
  // A new encoding can also weigh more than the file, for instance at a high quality, so `kind`
  // picks the label that goes with the percentage.
  const change = sizeChange(file.size, result.blob.size);
  // Only a target can shrink the picture; a chosen quality keeps the natural size. A 4000 × 3000
  // photo that came out as 3400 × 2550 gets the note.
  const wasScaled = result.width !== fullSize.width || result.height !== fullSize.height;
  return (
    <section ref={ref} className="result-card result-image">
      <img src={result.url} alt={texts.preview} width={result.width} height={result.height} decoding="async" />
      <dl className="figures compression-figures">
        <Figure label={texts.original}>{`${formatImageSize(file.size)} · ${formatSize(fullSize)}`}</Figure>
        <Figure label={texts.output}>{`${result.formatLabel} · ${measures(result)}`}</Figure>
        {!result.original && (
          <Figure label={texts[change.kind]}>
            <strong>{`${change.percent}%`}</strong>
          </Figure>
        )}
      </dl>
      {result.original && <p className="form-note">{texts.kept}</p>}
      {wasScaled && <p className="form-note">{texts.resized}</p>}
      <FileOutputActions
        output={result}
        saveLabel={fileTexts.saveImage}
        shareLabel={fileTexts.shareImage}
        rename={isShared}
        previewPages={isShared ? [result.blob] : undefined}
      />
      {!isShared && <PublicToolShare slug="image-compress" inResult />}
    </section>
  );
}

/**
 * The `div` keeps a term and its value together as one group, which HTML allows directly inside a
 * `dl`.
 */
const Figure = ({label, children}: {label: string; children: ReactNode}) => (
  <div>
    <dt>{label}</dt>
    <dd>{children}</dd>
  </div>
);
