import {useState} from 'react';
import texts from '#texts/tools/image-resize';
import {formatBytes} from '../../files/file-sizes.ts';
import {FormatSelect, ImageEditorForm} from '../../forms/image-form/ImageEditorForm.tsx';
import {formatSize} from '../../forms/image-form/picture.ts';
import {PixelField, QualitySlider} from '../../forms/image-form/pieces.tsx';
import {type EditorSource, useImageEditor} from '../../forms/image-form/use-image-editor.ts';
import type {Size} from '../../lib/canvas.ts';
import {fillText} from '../../lib/fill-text.ts';
import {CheckField} from '../../ui/fields.tsx';
import {isWithinBounds, MAX_SIDE, proportionalSize} from './target-size.ts';

type Settings = {size: Size; keepAspect: boolean; quality: number};

export function ImageResizeForm() {
  const [settings, setSettings] = useState<Settings>({size: {width: 0, height: 0}, keepAspect: true, quality: 0.9});
  const editor = useImageEditor((size) => setSettings((before) => ({...before, size})));
  const {size, quality} = settings;

  const change = (changes: Partial<Settings>) => {
    setSettings({...settings, ...changes});
    editor.discard();
  };
  const resize = () =>
    isWithinBounds(size)
      ? editor.apply({size, quality, suffix: `-${size.width}x${size.height}`}, texts.failed)
      : editor.refuse(texts.outOfBounds);

  return (
    <ImageEditorForm
      editor={editor}
      size={size}
      runLabel={texts.resize}
      busyLabel={texts.resizing}
      previewLabel={texts.preview}
      onRun={resize}
    >
      {editor.source && (
        <>
          <SizeFields source={editor.source} settings={settings} onChange={change} />
          <div className="image-fields">
            <FormatSelect id="resize-format" editor={editor} />
            <QualitySlider
              id="resize-quality"
              label={fillText(texts.quality, {percent: Math.round(quality * 100)})}
              min={0.5}
              value={quality}
              disabled={editor.format === 'image/png'}
              onChange={(value) => change({quality: value})}
            />
          </div>
        </>
      )}
    </ImageEditorForm>
  );
}

type SizeFieldsProps = {source: EditorSource; settings: Settings; onChange: (changes: Partial<Settings>) => void};

const SizeFields = ({source, settings: {size, keepAspect}, onChange}: SizeFieldsProps) => (
  <>
    <p className="form-note">{`${formatSize(source.size)} · ${formatBytes(source.file.size)}`}</p>
    <div className="field">
      <div className="image-fields">
        {(['width', 'height'] as const).map((side) => (
          <PixelField
            key={side}
            id={`resize-${side}`}
            label={texts[side]}
            min={1}
            max={MAX_SIDE}
            value={size[side]}
            onChange={(length) =>
              onChange({size: keepAspect ? proportionalSize(source.size, side, length) : {...size, [side]: length}})
            }
          />
        ))}
      </div>
      <CheckField label={texts.keepAspect} checked={keepAspect} onChange={(keepAspect) => onChange({keepAspect})} />
    </div>
  </>
);
