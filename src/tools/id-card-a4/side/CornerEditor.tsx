/** The photo with a handle for each of the card's corners, moved by pointer or arrow keys. */
import {RotateCw} from 'lucide-react';
import {type KeyboardEvent, type MouseEvent, type PointerEvent, useId, useRef, useState} from 'react';
import texts from '#texts/tools/id-card-a4';
import type {Point} from '../../../lib/canvas.ts';
import {Button} from '../../../ui/Button.tsx';
import {type Corners, moveIdCardCorner} from './corners.ts';
import {SideThumbnail} from './SideThumbnail.tsx';
import {type IdCardSide, rotateIdCardSide} from './side.ts';

const TALLEST_FRAME = 350;
/** A finger that moves no further has tapped. */
const TAP_REACH = 5;
/** As fractions of the photo. */
const KEY_STEP = {plain: 0.002, withShift: 0.02};
const ARROWS: Record<string, Point> = {
  ArrowLeft: {x: -1, y: 0},
  ArrowRight: {x: 1, y: 0},
  ArrowUp: {x: 0, y: -1},
  ArrowDown: {x: 0, y: 1},
};

type Props = {side: IdCardSide; sideName: string; onChange: (side: IdCardSide) => void};

export function CornerEditor({side, sideName, onChange}: Props) {
  const guideId = useId();
  const rotate = () => {
    const turned = rotateIdCardSide(side);
    if (turned) onChange(turned);
  };
  return (
    <section className="id-card-section">
      <div className="id-card-row">
        <h2>{`${sideName} · ${texts.adjust}`}</h2>
        <Button variant="secondary" small onClick={rotate}>
          <RotateCw size={16} />
          {texts.rotate}
        </Button>
      </div>
      <p id={guideId}>{texts.guide}</p>
      <div className="id-card-stage">
        <CornerFrame side={side} guideId={guideId} onChange={onChange} />
      </div>
    </section>
  );
}

function CornerFrame({side, guideId, onChange}: Omit<Props, 'sideName'> & {guideId: string}) {
  // Not everyone can drag. A ring that was tapped waits until its place on the photo is tapped, too.
  const [picked, setPicked] = useState<number>();
  const {source, corners} = side;
  const ratio = source.width / source.height;

  const move = (index: number, point: Point) => {
    const moved = moveIdCardCorner(corners, index, point);
    if (moved) onChange({source, corners: moved});
    return !!moved;
  };
  const place = (event: MouseEvent<HTMLElement>) => {
    const {currentTarget: frame, target} = event;
    if (picked === undefined || (target as Element).closest('button') || !move(picked, pointOn(frame, event))) return;
    setPicked(undefined);
    frame.querySelectorAll('button')[picked]!.focus({preventScroll: true}); // for the arrow keys
  };

  return (
    // biome-ignore lint/a11y/noStaticElementInteractions lint/a11y/useKeyWithClickEvents: each ring has arrow keys.
    <div
      className="id-card-frame"
      style={{aspectRatio: ratio, width: `min(100%, ${TALLEST_FRAME * ratio}px)`}}
      onClick={place}
    >
      <SideThumbnail source={source} />
      <Outline corners={corners} />
      {texts.corners.map((name, index) => (
        <Handle
          key={name}
          name={name}
          guideId={guideId}
          corner={corners[index]!}
          isPicked={index === picked}
          onMove={(point) => move(index, point)}
          onRelease={(wasTapped) => setPicked(wasTapped && index !== picked ? index : undefined)}
        />
      ))}
    </div>
  );
}

type HandleProps = {
  name: string;
  guideId: string;
  corner: Point;
  isPicked: boolean;
  onMove: (point: Point) => void;
  onRelease: (wasTapped: boolean) => void;
};

function Handle({name, guideId, corner: {x, y}, isPicked, onMove, onRelease}: HandleProps) {
  const press = useRef({clientX: 0, clientY: 0});
  const capture = (event: PointerEvent) => {
    const {button, currentTarget, pointerId} = event;
    press.current = event;
    if (button === 0) currentTarget.setPointerCapture(pointerId); // a context menu would swallow the release
  };
  const drag = (event: PointerEvent) => {
    const {currentTarget, pointerId} = event;
    if (currentTarget.hasPointerCapture(pointerId)) onMove(pointOn(currentTarget.parentElement!, event));
  };
  const release = ({clientX, clientY}: MouseEvent) =>
    onRelease(Math.hypot(clientX - press.current.clientX, clientY - press.current.clientY) <= TAP_REACH);
  const nudge = (event: KeyboardEvent) => {
    const arrow = ARROWS[event.key];
    if (!arrow) return;
    event.preventDefault();
    const step = event.shiftKey ? KEY_STEP.withShift : KEY_STEP.plain;
    onMove({x: x + arrow.x * step, y: y + arrow.y * step});
  };
  return (
    <button
      type="button"
      className="id-card-corner"
      style={{left: `${100 * x}%`, top: `${100 * y}%`}}
      data-picked={isPicked}
      aria-label={name}
      aria-describedby={guideId}
      onPointerDown={capture}
      onPointerMove={drag}
      onClick={release}
      onKeyDown={nudge}
    >
      <span />
    </button>
  );
}

/** Where the pointer is, as fractions of the photo. */
function pointOn(frame: Element, {clientX, clientY}: MouseEvent): Point {
  const {left, top, width, height} = frame.getBoundingClientRect();
  return {x: (clientX - left) / width, y: (clientY - top) / height};
}

/** The card's edge, with a shade over what will be cut away. */
function Outline({corners}: {corners: Corners}) {
  const points = corners.map(({x, y}) => `${x},${y}`).join(' ');
  return (
    <svg className="id-card-outline" viewBox="0 0 1 1" preserveAspectRatio="none" aria-hidden="true">
      <path d={`M0 0H1V1H0Z M${points}Z`} />
      <polygon points={points} />
    </svg>
  );
}
