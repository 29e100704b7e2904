/** The photo with a handle for each of the card's corners, moved by pointer or arrow keys. */
import {RotateCw} from 'lucide-react';
import {type KeyboardEvent, type PointerEvent, useId, useRef} from 'react';
import texts from '#texts/tools/id-card-a4';
import type {Point} from '../../../lib/canvas.ts';
import {Button} from '../../../ui/Button.tsx';
import {type Corners, moveIdCardCorner} from './corners.ts';
import {SideThumbnail} from './SideThumbnail.tsx';
import {type IdCardSide, rotateIdCardSide} from './side.ts';

const TALLEST_FRAME = 350;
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
  const frame = useRef<HTMLDivElement>(null);
  const {source, corners} = side;
  const ratio = source.width / source.height;

  const move = (index: number, point: Point) => {
    const moved = moveIdCardCorner(corners, index, point);
    if (moved) onChange({source, corners: moved});
  };
  const drag = (index: number, {currentTarget, pointerId, clientX, clientY}: PointerEvent) => {
    if (!currentTarget.hasPointerCapture(pointerId)) return;
    const {left, top, width, height} = frame.current!.getBoundingClientRect();
    move(index, {x: (clientX - left) / width, y: (clientY - top) / height});
  };
  const nudge = (index: number, event: KeyboardEvent) => {
    const arrow = ARROWS[event.key];
    if (!arrow) return;
    event.preventDefault();
    const step = event.shiftKey ? KEY_STEP.withShift : KEY_STEP.plain;
    const {x, y} = corners[index]!;
    move(index, {x: x + arrow.x * step, y: y + arrow.y * step});
  };

  return (
    <div
      ref={frame}
      className="id-card-frame"
      style={{aspectRatio: ratio, width: `min(100%, ${TALLEST_FRAME * ratio}px)`}}
    >
      <SideThumbnail source={source} />
      <Outline corners={corners} />
      {texts.corners.map((name, index) => (
        <button
          key={name}
          type="button"
          className="id-card-corner"
          style={{left: `${100 * corners[index]!.x}%`, top: `${100 * corners[index]!.y}%`}}
          aria-label={name}
          aria-describedby={guideId}
          onPointerDown={capturePointer}
          onPointerMove={(event) => drag(index, event)}
          onKeyDown={(event) => nudge(index, event)}
        >
          <span />
        </button>
      ))}
    </div>
  );
}

function capturePointer({button, currentTarget, pointerId}: PointerEvent) {
  if (button === 0) currentTarget.setPointerCapture(pointerId); // a context menu would swallow the release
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
