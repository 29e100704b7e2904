/*
 * Shows a centred notice with the number 404, a translated title and text, and a way back to the
 * home page.
 */
import texts from '#texts/pages';
import {CenteredNotice} from '../shell/CenteredNotice.tsx';
import {AppLink, type PageHead} from '../shell/navigation.tsx';
import {buttonClass} from '../ui/Button.tsx';

/**
 * `noindex` asks search engines to leave the page out of their results.
 */
export const head: PageHead = {title: texts.notFound.title, robots: 'noindex'};

/**
 * The way home is a real link that only borrows the button's classes.
 */
export default function NotFoundPage() {
  return (
    <CenteredNotice>
      <p className="notice-code">404</p>
      <h1>{texts.notFound.title}</h1>
      <p className="notice-message">{texts.notFound.text}</p>
      <AppLink href="/" className={buttonClass()}>
        {texts.notFound.home}
      </AppLink>
    </CenteredNotice>
  );
}
