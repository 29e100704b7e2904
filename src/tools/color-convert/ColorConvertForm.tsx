import {useState} from 'react';
import texts from '#texts/tools/color-convert';
import {CodeInput} from '../../ui/CodeInput.tsx';
import {CopyButton} from '../../ui/CopyButton.tsx';
import {Field} from '../../ui/fields.tsx';
import {LocalProcessingNote} from '../../ui/notices.tsx';
import {selectedOnPress} from '../../ui/selected-on-press.ts';
import {useCopy} from '../../ui/use-copy.ts';
import {editColor, writeColor} from './color-convert.ts';
import './color-convert.css';

const startColor = writeColor([59, 130, 246]);

/** A colour picker holds nothing but "#" and six lower-case digits. */
const pickerValue = (hex: string) => (/^#[0-9a-f]{6}$/i.test(hex) ? hex.toLowerCase() : '#000000');

export function ColorConvertForm() {
  const [color, setColor] = useState(startColor);
  const clipboard = useCopy();
  const editHex = (typed: string) => setColor(editColor(color, 'hex', typed));
  const editRgb = (typed: string) => setColor(editColor(color, 'rgb', typed));
  return (
    <div className="tool-form">
      {/* The browser ignores a value that is no colour, so the last fill stays while a text is half typed. */}
      <div className="color-swatch" style={{backgroundColor: color.hex}} />
      <Field id="hex-value" label="HEX">
        <div className="color-row">
          <input
            type="color"
            autoComplete="off"
            aria-label={texts.pickColor}
            value={pickerValue(color.hex)}
            onChange={(event) => editHex(event.target.value)}
          />
          <CodeInput id="hex-value" value={color.hex} onChange={editHex} {...selectedOnPress} />
          <CopyButton text={color.hex} copyKey="hex" clipboard={clipboard} describedBy="hex-value" />
        </div>
      </Field>
      <Field id="rgb-value" label="RGB">
        <div className="color-row">
          <CodeInput id="rgb-value" value={color.rgb} onChange={editRgb} {...selectedOnPress} />
          <CopyButton text={`rgb(${color.rgb})`} copyKey="rgb" clipboard={clipboard} describedBy="rgb-value" />
        </div>
      </Field>
      <Field id="hsl-value" label="HSL">
        <div className="color-row">
          <CodeInput id="hsl-value" value={color.hsl} readOnly />
          <CopyButton text={`hsl(${color.hsl})`} copyKey="hsl" clipboard={clipboard} describedBy="hsl-value" />
        </div>
      </Field>
      <LocalProcessingNote />
    </div>
  );
}
