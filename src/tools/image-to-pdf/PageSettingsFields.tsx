import texts from '#texts/tools/image-to-pdf';
import {ChoiceSelect} from '../../ui/fields.tsx';
import type {PageSettings} from './page-layout.ts';
import './image-to-pdf.css';

const pageSizes = (['a4', 'original'] as const).map((key) => ({key, label: texts.pageSize[key]}));
const margins = [
  {key: 0, label: texts.margin.none},
  {key: 24, label: texts.margin.small},
  {key: 48, label: texts.margin.large},
];

type Props = {settings: PageSettings; disabled: boolean; onChange: (settings: PageSettings) => void};

export const PageSettingsFields = ({settings, disabled, onChange}: Props) => (
  <div className="page-settings">
    <ChoiceSelect
      id="pdf-page-size"
      label={texts.pageSize.label}
      value={settings.pageSize}
      disabled={disabled}
      choices={pageSizes}
      onChange={(pageSize) => onChange({...settings, pageSize})}
    />
    <ChoiceSelect
      id="pdf-image-margin"
      label={texts.margin.label}
      value={settings.margin}
      disabled={disabled}
      choices={margins}
      onChange={(margin) => onChange({...settings, margin})}
    />
  </div>
);
