import type {ReactNode} from 'react';
import {ToolErrorNotice} from '../../ui/notices.tsx';
import {StatusLine} from '../../ui/StatusLine.tsx';
import {useRevealed} from '../../ui/use-revealed.ts';
import type {FileTaskState} from './use-file-task.ts';
import './file-task.css';

/** A task's error or status above its buttons. They come into view together, however long the list above them is. */
export function FileTaskOutcome({state, children}: {state: FileTaskState; children: ReactNode}) {
  const outcome = useRevealed<HTMLDivElement>((state.kind === 'done' || state.kind === 'failed') && state);
  return (
    <div ref={outcome} className="file-task-outcome" data-state={state.kind}>
      <ToolErrorNotice message={state.kind === 'failed' ? state.error : ''} />
      <StatusLine busy={state.kind === 'busy'} done={state.kind === 'done'}>
        {'status' in state && state.status}
      </StatusLine>
      {children}
    </div>
  );
}
