/** The state of a tool that makes one file at a press: at work, done or failed, each with its sentence. */
import {useState} from 'react';
import {flushSync} from 'react-dom';
import texts from '#texts/lib';
import type {FileOutput} from '../../files/file-output.ts';
import {errorCode} from '../../lib/error-code.ts';
import {afterNextPaint} from '../../lib/yield-to-page.ts';
import {useLatestRun} from '../../ui/use-latest-run.ts';

type Done<Output> = {output: Output; status: string};

export type FileTaskState<Output = FileOutput> =
  {kind: 'idle'} | {kind: 'busy'; status: string} | ({kind: 'done'} & Done<Output>) | {kind: 'failed'; error: string};

/** Shows a status and waits until it is drawn, since the next step may hold the page. Rejects once the screen is gone. */
type Tell = (status: string) => Promise<void>;

export function useFileTask<Output extends FileOutput = FileOutput>() {
  const [state, setState] = useState<FileTaskState<Output>>({kind: 'idle'});
  const startRun = useLatestRun();
  const fail = (error: string) => setState({kind: 'failed', error});

  /** Never rejects. Completes with the very record that becomes `output`: the output panel knows its result by that. */
  async function run(work: (tell: Tell) => Promise<Done<Output> | undefined>, wordFailure: (code: string) => string) {
    const signal = startRun();
    try {
      const done = await work(async (status) => {
        flushSync(() => setState({kind: 'busy', status}));
        await afterNextPaint();
        signal.throwIfAborted();
      });
      setState(done ? {kind: 'done', ...done} : {kind: 'idle'});
      return done?.output;
    } catch (failure) {
      const code = errorCode(failure);
      fail(code === 'LIBRARY_FAILED' ? texts.library.failed : wordFailure(code));
    }
  }

  return {
    state,
    busy: state.kind === 'busy',
    output: state.kind === 'done' ? state.output : undefined,
    run,
    fail,
    /** For every change of the input, so that a result always belongs to what the screen shows. */
    clearResult: () => setState({kind: 'idle'}),
  };
}
