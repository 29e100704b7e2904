/**
 * The modal dialog of the tools. It is open as long as it is rendered: `onClose` asks its owner to stop rendering it.
 * Web views without a dialog element of their own get an overlay that keeps the same promises by hand.
 */
import type {ReactNode, RefObject, SyntheticEvent} from 'react';
import {useEffectEvent, useLayoutEffect, useRef} from 'react';
import {createPortal} from 'react-dom';
import {speaker} from '../lib/announce.ts';

type Props = {
  /** Added to the dialog's own look, as `tool-dialog-wide`. */
  className?: string;
  /** Names the dialog where no heading inside does. */
  label?: string;
  /** The id of the heading that names the dialog. */
  labelledBy?: string;
  /** Has the focus afterwards; without it, whatever had it before. */
  returnFocus?: HTMLElement | RefObject<HTMLElement | null>;
  onClose: () => void;
  children: ReactNode;
};

// A page that is rendered ahead of time takes the element's path, too.
const hasDialogElement =
  typeof document === 'undefined' ||
  ('HTMLDialogElement' in window && ['showModal', 'close'].every((name) => name in HTMLDialogElement.prototype));

export const ToolDialog = (props: Props) =>
  hasDialogElement ? <PlatformDialog {...props} /> : <ToolDialogOverlay {...props} />;

const boxPropsOf = ({className = '', label, labelledBy}: Props) => ({
  className: `tool-dialog ${className}`.trim(),
  'aria-label': label,
  'aria-labelledby': labelledBy,
});

const elementOf = (target: Props['returnFocus']) => (target && 'current' in target ? target.current : target);

function PlatformDialog(props: Props) {
  const dialog = useRef<HTMLDialogElement>(null);
  const boxProps = boxPropsOf(props);
  // The opener may have been disabled as the dialog opened, and some browsers do not focus a button on a click.
  const focusOpener = useEffectEvent(() => elementOf(props.returnFocus)?.focus({preventScroll: true}));

  useLayoutEffect(() => {
    const element = dialog.current!;
    element.showModal();
    element.scrollTop = 0; // on a low screen, focusing the first button has scrolled the text above it away
    return () => {
      element.close(); // gives the focus back only while the dialog is still in the document
      focusOpener();
    };
  }, []);

  // The cancel event of a file input inside rises to the dialog, too.
  const cancel = (event: SyntheticEvent) => event.target === event.currentTarget && props.onClose();
  return (
    <dialog ref={dialog} {...boxProps} onCancel={cancel}>
      {props.children}
      <p {...speaker} />
    </dialog>
  );
}

function ToolDialogOverlay(props: Props) {
  const {returnFocus} = props;
  const box = useRef<HTMLDivElement>(null);
  const boxProps = boxPropsOf(props);
  const close = useEffectEvent(props.onClose);

  useLayoutEffect(() => {
    const element = box.current!;
    const opener = elementOf(returnFocus) ?? (document.activeElement as HTMLElement | null);
    const {overflow} = document.body.style;
    document.body.style.overflow = 'hidden';

    const focus = (target: HTMLElement = element) => target.focus({preventScroll: true});
    const findButtons = () =>
      [...element.querySelectorAll<HTMLButtonElement>('button:enabled')].filter(
        (button) => button.getClientRects().length > 0,
      );
    const isOnTop = () => element.parentElement === [...document.querySelectorAll('.tool-dialog-overlay')].at(-1);

    const holdFocus = (event: FocusEvent) => {
      if (isOnTop() && !element.contains(event.target as Node)) focus(findButtons()[0]);
    };
    const followKey = (event: KeyboardEvent) => {
      if (!isOnTop() || (event.key !== 'Escape' && event.key !== 'Tab')) return;
      if (event.key === 'Escape') {
        event.preventDefault();
        close();
        return;
      }
      const buttons = findButtons();
      const [wrapTo, end] = event.shiftKey ? [buttons.at(-1), buttons[0]] : [buttons[0], buttons.at(-1)];
      const focused = document.activeElement as HTMLButtonElement;
      if (focused !== end && buttons.includes(focused)) return;
      event.preventDefault();
      focus(wrapTo);
    };

    focus(findButtons()[0]);
    document.addEventListener('focusin', holdFocus);
    document.addEventListener('keydown', followKey);
    return () => {
      document.removeEventListener('focusin', holdFocus);
      document.removeEventListener('keydown', followKey);
      document.body.style.overflow = overflow;
      if (opener?.isConnected) focus(opener);
    };
  }, [returnFocus]);

  return createPortal(
    <div className="tool-dialog-overlay">
      <div ref={box} {...boxProps} role="dialog" aria-modal="true" tabIndex={-1}>
        {props.children}
        <p {...speaker} />
      </div>
    </div>,
    document.body,
  );
}
