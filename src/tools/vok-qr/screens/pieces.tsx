/** What several of the Vok screens are made of. */
import {Check} from 'lucide-react';
import {type Ref, useId} from 'react';

/** The properties of the one button that opens the composer of one-time links. */
export type LinkButton = {ref: Ref<HTMLButtonElement>; onClick: () => void};

type Wording = {title: string; hint: string};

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
    <div className="success-notice vok-import-success" {...(takesFocus && group)}>
      <Check size={20} />
      <p>
        <strong id={`${id}-title`}>{title}</strong>
        <small id={`${id}-hint`}>{hint}</small>
      </p>
    </div>
  );
}
