import type {ComponentProps} from 'react';

type Look = {
  /** "primary" is the ember one, the next step: a screen has one at most. */
  variant?: 'primary' | 'secondary' | 'outline';
  small?: boolean;
  className?: string;
};

/** For a link or a label that looks like a button. */
export const buttonClass = ({variant = 'primary', small, className}: Look = {}) =>
  ['app-button', `app-button-${variant}`, small && 'app-button-small', className].filter(Boolean).join(' ');

export const Button = ({variant, small, className, ...button}: Look & ComponentProps<'button'>) => (
  <button type="button" className={buttonClass({variant, small, className})} {...button} />
);
