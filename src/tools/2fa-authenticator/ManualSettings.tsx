import {ChevronRight} from 'lucide-react';
import texts from '#texts/tools/2fa-authenticator';
import {fillText} from '../../lib/fill-text.ts';
import {SelectField} from '../../ui/fields.tsx';
import {TOTP_HASHES, type TotpAlgorithm, type TotpSettings} from './totp.ts';

type Props = {settings: TotpSettings; onChange: (change: Partial<TotpSettings>) => void};

export const ManualSettings = ({settings, onChange}: Props) => (
  <details className="disclosure totp-settings">
    <summary>
      <ChevronRight size={16} />
      {texts.settings.heading}
    </summary>
    <div>
      <Setting
        id="totp-algorithm"
        label={texts.settings.algorithm}
        choices={Object.keys(TOTP_HASHES) as TotpAlgorithm[]}
        nameOf={(algorithm) => TOTP_HASHES[algorithm]}
        value={settings.algorithm}
        onChange={(algorithm) => onChange({algorithm})}
      />
      <Setting
        id="totp-digits"
        label={texts.settings.digits}
        choices={[6, 8]}
        nameOf={(digits) => fillText(texts.settings.digitsChoice, {digits})}
        value={settings.digits}
        onChange={(digits) => onChange({digits})}
      />
      <Setting
        id="totp-period"
        label={texts.settings.period}
        choices={[30, 60]}
        nameOf={(seconds) => fillText(texts.settings.periodChoice, {seconds})}
        value={settings.period}
        onChange={(period) => onChange({period})}
      />
    </div>
  </details>
);

type SettingProps<Value> = {
  id: string;
  label: string;
  choices: Value[];
  nameOf: (choice: Value) => string;
  value: Value;
  onChange: (choice: Value) => void;
};

const Setting = <Value extends string | number>({choices, nameOf, onChange, ...select}: SettingProps<Value>) => (
  <SelectField
    autoComplete="off"
    onChange={(chosen) => onChange(choices.find((choice) => String(choice) === chosen)!)}
    {...select}
  >
    {choices.map((choice) => (
      <option key={choice} value={choice}>
        {nameOf(choice)}
      </option>
    ))}
  </SelectField>
);
