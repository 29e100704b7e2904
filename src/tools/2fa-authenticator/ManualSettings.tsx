import texts from '#texts/tools/2fa-authenticator';
import {fillText} from '../../lib/fill-text.ts';
import {Disclosure} from '../../ui/Disclosure.tsx';
import {ChoiceSelect} from '../../ui/fields.tsx';
import {TOTP_HASHES, type TotpAlgorithm, type TotpSettings} from './totp.ts';

const algorithms = (Object.keys(TOTP_HASHES) as TotpAlgorithm[]).map((key) => ({key, label: TOTP_HASHES[key]}));
const digitCounts = ([6, 8] as const).map((key) => ({
  key,
  label: fillText(texts.settings.digitsChoice, {digits: key}),
}));
const periods = [30, 60].map((key) => ({key, label: fillText(texts.settings.periodChoice, {seconds: key})}));

type Props = {settings: TotpSettings; onChange: (change: Partial<TotpSettings>) => void};

export const ManualSettings = ({settings, onChange}: Props) => (
  <Disclosure className="totp-settings" summary={texts.settings.heading}>
    <div>
      <ChoiceSelect
        id="totp-algorithm"
        label={texts.settings.algorithm}
        choices={algorithms}
        value={settings.algorithm}
        onChange={(algorithm) => onChange({algorithm})}
      />
      <ChoiceSelect
        id="totp-digits"
        label={texts.settings.digits}
        choices={digitCounts}
        value={settings.digits}
        onChange={(digits) => onChange({digits})}
      />
      <ChoiceSelect
        id="totp-period"
        label={texts.settings.period}
        choices={periods}
        value={settings.period}
        onChange={(period) => onChange({period})}
      />
    </div>
  </Disclosure>
);
