import {useState} from 'react';
import words from '#texts/lib';
import texts from '#texts/tools/jwt-decode';
import {ToolActionRow, ToolTextInput} from '../../forms/text-form/pieces.tsx';
import {announce} from '../../lib/announce.ts';
import {CopyButton} from '../../ui/CopyButton.tsx';
import {LocalProcessingNote, ToolErrorNotice} from '../../ui/notices.tsx';
import {useCopy} from '../../ui/use-copy.ts';
import {useRevealed} from '../../ui/use-revealed.ts';
import {type DecodedJwt, decodeJwt} from './jwt.ts';
import './jwt-decode.css';

/** How most tokens begin: {"alg":"HS256","typ":"JWT"}. */
const PLACEHOLDER = 'eyJhbGciOiJIUzI1NiIsInR5cCI6IkpXVCJ9...';

export function JwtDecodeForm() {
  const [token, setToken] = useState('');
  const [outcome, setOutcome] = useState<DecodedJwt | {error: string}>();
  const edit = (typed: string) => {
    setToken(typed);
    setOutcome(undefined);
  };
  const decode = () => {
    const jwt = decodeJwt(token);
    setOutcome(jwt ?? {error: token.trim() ? texts.invalid : texts.empty});
    if (jwt) announce(words.resultReady);
    if (jwt?.expired !== undefined) announce(jwt.expired ? texts.expired : `${texts.unexpired}. ${texts.unverified}`);
  };
  return (
    <div className="tool-form jwt-decode">
      <ToolTextInput
        id="jwt-input"
        label={texts.token}
        placeholder={PLACEHOLDER}
        rows={4}
        value={token}
        onChange={edit}
      />
      <ToolActionRow label={texts.decode} onAction={decode} />
      {outcome && ('error' in outcome ? <ToolErrorNotice message={outcome.error} /> : <TokenParts jwt={outcome} />)}
      <LocalProcessingNote note={texts.privacy} />
    </div>
  );
}

function TokenParts({jwt}: {jwt: DecodedJwt}) {
  const clipboard = useCopy();
  const parts = [
    {key: 'header', title: texts.header, text: jwt.header},
    {key: 'payload', title: texts.payload, text: jwt.payload},
    {key: 'sig', title: texts.signature, text: jwt.signature},
  ];
  return (
    <div ref={useRevealed<HTMLDivElement>(jwt)} className="result-stack">
      {jwt.expired === true && <p className="error-notice">{texts.expired}</p>}
      {jwt.expired === false && (
        <>
          <p className="success-notice">{texts.unexpired}</p>
          {/* Green reads as "valid", and the note that says otherwise is three cards further down. */}
          <p className="form-note">{texts.unverified}</p>
        </>
      )}
      {parts.map(({key, title, text}) => (
        <section key={key} className="result-card" aria-label={title}>
          <div className="result-heading">
            <strong id={`jwt-${key}`}>{title}</strong>
            <CopyButton text={text} copyKey={key} clipboard={clipboard} describedBy={`jwt-${key}`} />
          </div>
          <pre className="result-text" translate="no">
            {text}
          </pre>
        </section>
      ))}
    </div>
  );
}
