/** The QR code page's two tabs. Each form is fetched when it is first shown. */
import {Flame, QrCode} from 'lucide-react';
import {type KeyboardEvent, useState} from 'react';
import texts from '#texts/tools/qr-code';
import {onDemand} from '../../ui/on-demand.tsx';
import './qr-code.css';

type Mode = 'plain' | 'vok';

const QrCodeForm = onDemand<object>(async () => (await import('./QrCodeForm.tsx')).QrCodeForm);
const VokQrForm = onDemand<object>(async () => (await import('../vok-qr/embed.ts')).VokQrForm);

const tabs = [
  {mode: 'plain', Icon: QrCode},
  {mode: 'vok', Icon: Flame},
] as const;

const waiting = (mode: Mode) => <p className="local-note">{texts[mode].loading}</p>;

export function StandardQrModeWorkspace() {
  const [mode, setMode] = useState<Mode>('plain');
  return (
    <section className="tool-form" aria-label={texts.workspace}>
      <div className="qr-modes">
        <ModeTabs current={mode} onSelect={setMode} />
        <p className="form-note" aria-live="polite">
          {texts[mode].hint}
        </p>
      </div>
      <div id="qr-panel-plain" role="tabpanel" aria-labelledby="qr-mode-plain" hidden={mode !== 'plain'}>
        <QrCodeForm waiting={waiting('plain')} />
      </div>
      {/* Removed rather than hidden: that ends its camera and drops an opened message. */}
      {mode === 'vok' && (
        <div id="qr-panel-vok" role="tabpanel" aria-labelledby="qr-mode-vok">
          <VokQrForm waiting={waiting('vok')} />
        </div>
      )}
    </section>
  );
}

function ModeTabs({current, onSelect}: {current: Mode; onSelect: (mode: Mode) => void}) {
  const other = current === 'plain' ? 'vok' : 'plain';
  const modeOfKey: Partial<Record<string, Mode>> = {ArrowLeft: other, ArrowRight: other, Home: 'plain', End: 'vok'};
  const onKeyDown = (event: KeyboardEvent) => {
    const mode = modeOfKey[event.key];
    if (!mode) return;
    event.preventDefault();
    onSelect(mode);
    document.getElementById(`qr-mode-${mode}`)!.focus();
  };
  return (
    <div className="mode-switch" data-layout="row" role="tablist" aria-label={texts.tabList} onKeyDown={onKeyDown}>
      {tabs.map(({mode, Icon}) => (
        <button
          key={mode}
          id={`qr-mode-${mode}`}
          type="button"
          role="tab"
          className="mode-button"
          aria-selected={mode === current}
          aria-controls={`qr-panel-${mode}`}
          tabIndex={mode === current ? 0 : -1}
          onClick={() => onSelect(mode)}
        >
          <Icon size={16} />
          {texts[mode].tab}
        </button>
      ))}
    </div>
  );
}
