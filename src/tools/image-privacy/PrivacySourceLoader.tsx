import {useEffect, useState} from 'react';
import texts from '#texts/tools/image-privacy';
import {loadImage} from '../../files/load-image.ts';
import {ToolErrorNotice} from '../../ui/notices.tsx';
import {StatusLine} from '../../ui/StatusLine.tsx';
import {PrivacyEditor} from './editor/PrivacyEditor.tsx';
import {isOverCapacity, loadSources} from './picture/load-sources.ts';
import type {EditorSource} from './picture/stitch-layout.ts';

type Props = {files: readonly File[]; onOutput: (output: File | undefined) => void};
type Loading = {kind: 'reading'} | {kind: 'ready'; originals: EditorSource[]} | {kind: 'failed'; message: string};

/** Reads one pick and opens the editor on it. Give each pick a `key` of its own. */
export function PrivacySourceLoader({files, onOutput}: Props) {
  const [loading, setLoading] = useState<Loading>({kind: 'reading'});

  useEffect(() => {
    const run = new AbortController();
    loadSources(files, loadImage, run.signal).then(
      (originals) => setLoading({kind: 'ready', originals}),
      (failure) => {
        if (run.signal.aborted) return;
        setLoading({kind: 'failed', message: texts.loader[isOverCapacity(failure) ? 'tooLarge' : 'unreadable']});
      },
    );
    return () => run.abort();
  }, [files]);

  if (loading.kind === 'reading') return <StatusLine busy>{texts.loader.reading}</StatusLine>;
  if (loading.kind === 'failed') return <ToolErrorNotice message={loading.message} />;
  return <PrivacyEditor originals={loading.originals} onOutput={onOutput} />;
}
