import {Camera, ImagePlus} from 'lucide-react';
import {useId} from 'react';
import texts from '#texts/tools/id-card-a4';
import {Button} from '../../../ui/Button.tsx';
import {SideThumbnail} from './SideThumbnail.tsx';
import type {IdCardSide} from './side.ts';

type Props = {
  name: string;
  side: IdCardSide | undefined;
  isActive: boolean;
  onActivate: () => void;
  onPick: () => void;
  /** Without it, no camera is offered. */
  onShoot?: (button: HTMLElement) => void;
};

/** The place of the front or the back: its photo, if there is one, and the ways to get one. */
export function CardSlot({name, side, isActive, onActivate, onPick, onShoot}: Props) {
  const headingId = useId();
  const pickLabel = side ? texts.change : texts.pick;
  return (
    <fieldset className="id-card-slot" aria-labelledby={headingId}>
      <h3 id={headingId}>{name}</h3>
      {side && (
        <button
          type="button"
          className="mode-button id-card-thumbnail"
          aria-label={`${texts.adjustSide} ${name}`}
          aria-pressed={isActive}
          onClick={onActivate}
        >
          <SideThumbnail source={side.source} />
          <span>{texts.adjust}</span>
        </button>
      )}
      <div className="id-card-actions">
        <Button variant="secondary" small aria-label={`${name} · ${pickLabel}`} onClick={onPick}>
          <ImagePlus size={16} />
          {pickLabel}
        </Button>
        {onShoot && (
          <Button
            variant="secondary"
            small
            aria-label={`${name} · ${texts.shoot}`}
            onClick={(event) => onShoot(event.currentTarget)}
          >
            <Camera size={16} />
            {texts.shoot}
          </Button>
        )}
      </div>
    </fieldset>
  );
}
