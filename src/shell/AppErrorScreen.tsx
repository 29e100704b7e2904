import texts from '#texts/shell';
import {CenteredNotice} from './CenteredNotice.tsx';

/** Takes the place of a screen that failed while it was drawn; the frame around it stays usable. */
export function AppErrorScreen({reset}: {reset: () => void}) {
  return (
    <CenteredNotice>
      <p className="notice-title">{texts.errorTitle}</p>
      <p className="notice-message">{texts.errorMessage}</p>
      <button type="button" className="app-button btn-primary" onClick={reset}>
        {texts.retry}
      </button>
    </CenteredNotice>
  );
}
