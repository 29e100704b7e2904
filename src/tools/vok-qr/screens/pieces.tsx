/** What several of the Vok screens are made of. */
import {Check, type LucideIcon} from 'lucide-react';
import {type Ref, useId} from 'react';
import {useRevealed} from '../../../ui/use-revealed.ts';

/** The properties of the one button that opens the composer of one-time links. */
export type LinkButton = {ref: Ref<HTMLButtonElement>; onClick: () => void};

type Wording = {title: string; hint: string};

/** The inside of a button or link of the class `vok-option`. */
export const OptionFace = ({Icon, Arrow, title, hint}: Wording & {Icon: LucideIcon; Arrow?: LucideIcon}) => (
  <>
    <span className="vok-option-icon">
      <Icon size={22} strokeWidth={1.75} />
    </span>
    <span>
      <strong>{title}</strong>
      <small>{hint}</small>
    </span>
    {Arrow && <Arrow size={18} />}
  </>
);

export const PanelHeading = ({heading, hint}: {heading: string; hint: string}) => (
  <div className="vok-panel-heading">
    <h3>{heading}</h3>
    <p className="vok-hint">{hint}</p>
  </div>
);

export function ImportSuccess({title, hint, takesFocus}: Wording & {takesFocus?: boolean}) {
  const id = useId();
  const group = {role: 'group', tabIndex: -1, 'aria-labelledby': `${id}-title`, 'aria-describedby': `${id}-hint`};
  return (
    <div className="vok-import-success" {...(takesFocus && group)}>
      <Check size={20} />
      <p>
        <strong id={`${id}-title`}>{title}</strong>
        <small id={`${id}-hint`}>{hint}</small>
      </p>
    </div>
  );
}

/** Comes into view by itself: its place may be far from the button that caused it. */
export function Alert({className, text}: {className: string; text: string}) {
  return text && <ShownAlert className={className} text={text} />;
}

const ShownAlert = ({className, text}: {className: string; text: string}) => (
  <p ref={useRevealed<HTMLParagraphElement>(text)} className={className} role="alert">
    {text}
  </p>
);
