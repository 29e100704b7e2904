import {useState} from 'react';
import texts from '#texts/tools/image-crop';
import {FormatSelect, ImageEditorForm} from '../../forms/image-form/ImageEditorForm.tsx';
import {PixelField} from '../../forms/image-form/pieces.tsx';
import {useImageEditor} from '../../forms/image-form/use-image-editor.ts';
import {DEFAULT_QUALITY} from '../../forms/image-form/use-image-work.ts';
import type {Size} from '../../lib/canvas.ts';
import {ChoiceButtons} from '../../ui/ChoiceButtons.tsx';
import {FieldGroup} from '../../ui/fields.tsx';
import {CropPreview} from './CropPreview.tsx';
import {type CropBox, type CropPreset, centeredBox, cropPresets, normalizeCropBox} from './crop-box.ts';
import './image-crop.css';

const presetChoices = cropPresets.map((key) => ({key, label: key === 'free' ? texts.free : key}));

const fields = [
  {key: 'x', label: 'X', min: 0},
  {key: 'y', label: 'Y', min: 0},
  {key: 'width', label: texts.width, min: 1},
  {key: 'height', label: texts.height, min: 1},
] as const;

export function ImageCropForm() {
  const [box, setBox] = useState<CropBox>({x: 0, y: 0, width: 0, height: 0});
  const [preset, setPreset] = useState<CropPreset>('free');
  const editor = useImageEditor((size) => {
    setPreset('free');
    setBox({x: 0, y: 0, ...size});
  });
  const {source} = editor;

  const changeBox = (next: CropBox) => {
    setBox(next);
    editor.discard();
  };
  const applyAspectPreset = (next: CropPreset, image: Size) => {
    setPreset(next);
    changeBox(next === 'free' ? box : centeredBox(image, next));
  };
  const exportCrop = () =>
    editor.apply({size: box, area: box, quality: DEFAULT_QUALITY, suffix: '-cropped'}, texts.failed);

  return (
    <ImageEditorForm
      editor={editor}
      size={box}
      runLabel={texts.crop}
      busyLabel={texts.cropping}
      previewLabel={texts.preview}
      onRun={exportCrop}
    >
      {source && (
        <>
          <CropPreview image={source.image} box={box} preset={preset} onChange={changeBox} />
          <FieldGroup legend={texts.aspectRatio}>
            <ChoiceButtons
              choices={presetChoices}
              isChosen={({key}) => key === preset}
              onPress={({key}) => applyAspectPreset(key, source.size)}
            />
          </FieldGroup>
          <div className="crop-fields">
            {fields.map(({key, ...field}) => (
              <PixelField
                key={key}
                id={`crop-${key}`}
                value={box[key]}
                onChange={(value) => changeBox(normalizeCropBox({...box, [key]: value}, source.size))}
                {...field}
              />
            ))}
          </div>
          <FormatSelect id="crop-format" editor={editor} />
        </>
      )}
    </ImageEditorForm>
  );
}
