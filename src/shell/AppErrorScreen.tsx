import texts from '#texts/shell';
import {Button} from '../ui/Button.tsx';
import {CenteredNotice} from './CenteredNotice.tsx';

/** Takes the place of a screen that failed while it was drawn; the frame around it stays usable. */
export function AppErrorScreen({reset}: {reset: () => void}) {
  return (
    <CenteredNotice>
      <p className="notice-title">{texts.errorTitle}</p>
      <p className="notice-message">{texts.errorMessage}</p>
      <Button className="btn-primary" onClick={reset}>
        {texts.retry}
      </Button>
    </CenteredNotice>
  );
}
