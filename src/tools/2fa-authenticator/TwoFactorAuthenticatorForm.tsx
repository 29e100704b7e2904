/** The key lives in this form's state and nowhere else. */
import {ShieldCheck} from 'lucide-react';
import {useMemo, useState} from 'react';
import texts from '#texts/tools/2fa-authenticator';
import {ToolErrorNotice} from '../../ui/notices.tsx';
import {usePageVisit} from '../../ui/use-page-visit.ts';
import {useRevealed} from '../../ui/use-revealed.ts';
import {CodeCard} from './CodeCard.tsx';
import {ManualSettings} from './ManualSettings.tsx';
import {SecretField} from './SecretField.tsx';
import type {TotpSettings} from './totp.ts';
import {parseTotpInput} from './totp-config.ts';
import './2fa-authenticator.css';

const START_SETTINGS: TotpSettings = {algorithm: 'SHA1', digits: 6, period: 30};

export const TwoFactorAuthenticatorForm = () => <Form key={usePageVisit().visit} />;

function Form() {
  const [input, setInput] = useState('');
  const [settings, setSettings] = useState(START_SETTINGS);
  const {config, error} = useMemo(() => parseTotpInput(input, settings), [input, settings]);
  // Only a paste brings the code into view: under typing fingers the field must stay where it is.
  const [pastes, setPastes] = useState(0);
  const outcome = useRevealed(pastes);
  const edit = (text: string, wasPasted = false) => {
    setInput(text);
    if (wasPasted) setPastes((count) => count + 1);
  };
  return (
    <div className="tool-form">
      <SecretField value={input} isInvalid={error !== ''} onChange={edit} />
      <p className="form-note">
        <ShieldCheck size={16} />
        {texts.privacy}
      </p>
      <ManualSettings settings={settings} onChange={(change) => setSettings({...settings, ...change})} />
      <section ref={outcome} className="totp-outcome">
        <h2>{texts.code.heading}</h2>
        <ToolErrorNotice message={error} />
        {config && <CodeCard config={config} />}
        {!config && !error && <p className="result-placeholder">{texts.code.awaited}</p>}
      </section>
    </div>
  );
}
