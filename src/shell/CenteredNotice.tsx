import type {ReactNode} from 'react';

/** The narrow column of the not-found page and the error screen. */
export const CenteredNotice = ({children}: {children: ReactNode}) => <div className="centered-notice">{children}</div>;
