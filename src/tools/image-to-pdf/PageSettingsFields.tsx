import texts from '#texts/tools/image-to-pdf';
import {SelectField} from '../../ui/fields.tsx';
import type {PageSettings} from './page-layout.ts';
import './image-to-pdf.css';

type Props = {settings: PageSettings; disabled: boolean; onChange: (settings: PageSettings) => void};

export const PageSettingsFields = ({settings, disabled, onChange}: Props) => (
  <div className="page-settings">
    <SelectField
      id="pdf-page-size"
      label={texts.pageSize.label}
      value={settings.pageSize}
      disabled={disabled}
      onChange={(pageSize) => onChange({...settings, pageSize: pageSize as PageSettings['pageSize']})}
    >
      <option value="a4">{texts.pageSize.a4}</option>
      <option value="original">{texts.pageSize.original}</option>
    </SelectField>
    <SelectField
      id="pdf-image-margin"
      label={texts.margin.label}
      value={settings.margin}
      disabled={disabled}
      onChange={(margin) => onChange({...settings, margin: Number(margin)})}
    >
      <option value={0}>{texts.margin.none}</option>
      <option value={24}>{texts.margin.small}</option>
      <option value={48}>{texts.margin.large}</option>
    </SelectField>
  </div>
);
