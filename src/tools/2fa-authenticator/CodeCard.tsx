import {Check, Copy} from 'lucide-react';
import words from '#texts/lib';
import texts from '#texts/tools/2fa-authenticator';
import {fillText} from '../../lib/fill-text.ts';
import {ToolErrorNotice} from '../../ui/notices.tsx';
import {useCopy} from '../../ui/use-copy.ts';
import {formatTotpCode, TOTP_HASHES, type TotpConfig} from './totp.ts';
import {useTotpCode} from './use-totp-code.ts';

export function CodeCard({config}: {config: TotpConfig}) {
  const {label, issuer, algorithm, digits, period} = config;
  const {code, error, seconds} = useTotpCode(config);
  return (
    <div className="result-card totp-card">
      <header translate="no">
        <h3>{label}</h3>
        <p>{issuer || 'TOTP'}</p>
      </header>
      {error ? <ToolErrorNotice message={error} /> : <CodeButton code={code} digits={digits} />}
      <div className="totp-countdown" aria-hidden="true">
        <div style={{width: `${(seconds / period) * 100}%`}} />
      </div>
      <footer>
        <span>{fillText(texts.code.refresh, {seconds})}</span>
        <span>{`${TOTP_HASHES[algorithm]} · ${fillText(texts.code.digits, {digits})}`}</span>
      </footer>
    </div>
  );
}

function CodeButton({code, digits}: {code?: string; digits: number}) {
  const clipboard = useCopy();
  // By the code itself: the next one is not on the clipboard.
  const isCopied = clipboard.isCopied(code ?? '');
  return (
    <button
      type="button"
      className="totp-code"
      aria-label={texts.code.copy}
      aria-describedby="totp-digits-shown"
      data-copied={isCopied}
      disabled={!code}
      onClick={() => clipboard.copy(code!).catch(() => {})} // the button then simply doesn't say "copied"
    >
      <code id="totp-digits-shown" aria-live="polite" translate="no">
        {formatTotpCode(code, digits)}
      </code>
      <span>
        {isCopied ? <Check size={16} /> : <Copy size={16} />}
        <span>{isCopied ? texts.code.copied : words.copy}</span>
      </span>
    </button>
  );
}
