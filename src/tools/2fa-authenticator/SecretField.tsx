import {ClipboardPaste, Eye, EyeOff, X} from 'lucide-react';
import {type SyntheticEvent, useRef, useState} from 'react';
import texts from '#texts/tools/2fa-authenticator';
import {Button} from '../../ui/Button.tsx';
import {CodeInput} from '../../ui/CodeInput.tsx';
import {Field} from '../../ui/fields.tsx';
import {ToolErrorNotice} from '../../ui/notices.tsx';
import {isOtpauthUri} from './otpauth-uri.ts';

type Props = {value: string; isInvalid: boolean; onChange: (value: string, wasPasted?: boolean) => void};

/**
 * Not a password field: a browser would offer to save what is in it, and then show it to whoever opens its list. The
 * style stands in the delivered page, so that the field never waits for a style sheet to hide what is typed.
 */
const masked = {
  style: {WebkitTextSecurity: 'disc'} as object,
  onCopy: refuse,
  onCut: refuse,
  onDragStart: refuse,
};

export function SecretField({value, isInvalid, onChange}: Props) {
  const input = useRef<HTMLInputElement>(null);
  const [isRevealed, setIsRevealed] = useState(false);
  const [pasteError, setPasteError] = useState('');

  const edit = (typed: string) => {
    setPasteError('');
    onChange(typed);
  };
  const clear = () => {
    onChange('');
    input.current?.focus(); // the button goes with the text
  };
  // Some clipboards never answer, so nothing is disabled while this waits.
  const paste = async () => {
    setPasteError('');
    try {
      const text = await navigator.clipboard.readText();
      if (text.trim()) onChange(text, true);
      else setPasteError(texts.paste.empty);
    } catch {
      setPasteError(texts.paste.failed);
    }
  };

  return (
    <Field id="totp-secret" label={texts.secret.label}>
      <div className="totp-secret">
        <CodeInput
          ref={input}
          id="totp-secret"
          {...(!isRevealed && masked)}
          placeholder={texts.secret.placeholder}
          autoCapitalize="characters"
          aria-describedby="totp-secret-help"
          aria-invalid={isInvalid}
          value={value}
          onChange={edit}
        />
        {value && (
          <button type="button" aria-label={texts.secret.clear} onClick={clear}>
            <X size={18} />
          </button>
        )}
        <RevealButton isRevealed={isRevealed} onClick={() => setIsRevealed(!isRevealed)} />
      </div>
      <p id="totp-secret-help" className="field-help">
        {isOtpauthUri(value) ? texts.secret.uriHelp : texts.secret.help}
      </p>
      <Button variant="secondary" className="totp-paste" onClick={paste}>
        <ClipboardPaste size={18} />
        {texts.paste.label}
      </Button>
      <ToolErrorNotice message={pasteError} />
    </Field>
  );
}

function refuse(event: SyntheticEvent) {
  event.preventDefault();
}

const RevealButton = ({isRevealed, onClick}: {isRevealed: boolean; onClick: () => void}) => (
  <button type="button" aria-label={isRevealed ? texts.secret.hide : texts.secret.show} onClick={onClick}>
    {isRevealed ? <EyeOff size={18} /> : <Eye size={18} />}
  </button>
);
