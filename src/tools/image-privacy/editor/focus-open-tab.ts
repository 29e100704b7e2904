import type {MouseEvent} from 'react';
import {flushSync} from 'react-dom';

/** Where the keyboard goes on when what it was on is gone: at the editor's start. */
export const focusOpenTab = () =>
  document.querySelector<HTMLElement>('.privacy-tabs [aria-pressed="true"]')?.focus({preventScroll: true});

/** For a change that may disable the button which makes it, or take it away. */
export const handOnFocus = (change: () => void) => (event: MouseEvent<HTMLButtonElement>) => {
  const {currentTarget: pressed} = event;
  flushSync(change);
  if (pressed.disabled || !pressed.isConnected) focusOpenTab();
};
