/**
 * Tells the later taps of a double tap from a first one. A click's own count holds for a mouse only: under a finger it
 * stays at 1 on an iPhone, and starts anew with every fourth tap in Chromium.
 */

type Lift = Pick<PointerEvent, 'pointerType' | 'timeStamp' | 'clientX' | 'clientY'>;

/** Too soon and too near for anyone to have seen the new screen and aimed at it. */
const REPEAT_MS = 350;
const REPEAT_PX = 24;
/** A click that comes later than this has another cause than the finger, such as a screen reader. */
const CLICK_MS = 1000;

let last: Lift | undefined;
let wasRepeat = false;

/** To be told of every `pointerup` in the document. */
export function noteLift(lift: Lift) {
  wasRepeat =
    lift.pointerType === 'touch' &&
    !!last &&
    lift.timeStamp - last.timeStamp < REPEAT_MS &&
    Math.hypot(lift.clientX - last.clientX, lift.clientY - last.clientY) < REPEAT_PX;
  last = lift;
}

/** For a surface that acts as the finger lifts, before there is a click. */
export const isRepeatedLift = () => wasRepeat;

/** A click that a key has made counts 0, and is never a repeat. */
export const isRepeatedTap = ({detail, timeStamp}: Pick<MouseEvent, 'detail' | 'timeStamp'>) =>
  detail > 1 || (detail === 1 && wasRepeat && timeStamp - last!.timeStamp < CLICK_MS);
