/** A new step takes the place of the control that led to it, so the focus goes to the step's heading. */
import {useEffect, useRef} from 'react';
import {edition} from '../edition.ts';
import {stepNumber, type VokState} from '../flow/state.ts';

/** The first of these that is on the screen. */
const TARGETS = ['.vok-opened h3', '.vok-complete h3', '.vok-import-success[tabindex]', 'h2'];

function focusKey({position, revealedMessage}: VokState) {
  const step = `${position.mode}-${stepNumber(position)}`;
  if (position.inboxConsumed) return `${step}-${revealedMessage ? 'opened' : 'closed'}`;
  return edition.tellsImportBy === 'focus' && position.receivedCapsulePayload ? `${step}-imported` : step;
}

export function useStepFocus(state: VokState) {
  const workspace = useRef<HTMLElement>(null);
  const key = focusKey(state);
  const lastKey = useRef(key);
  const isWaiting = edition.focusWaits && state.busy;
  useEffect(() => {
    if (isWaiting || key === lastKey.current) return;
    // A message goes by itself; who has moved on meanwhile is not pulled back.
    const hasMovedOn = lastKey.current.endsWith('opened') && document.activeElement !== document.body;
    lastKey.current = key;
    if (hasMovedOn) return;
    const targets = TARGETS.map((selector) => workspace.current?.querySelector<HTMLElement>(selector));
    targets.find(Boolean)?.focus();
  }, [key, isWaiting]);

  // Importing a capsule, or dropping it, takes the pressed control away within one step.
  const isImported = state.position.receivedCapsulePayload !== '';
  const wasImported = useRef(isImported);
  useEffect(() => {
    if (isImported === wasImported.current || state.busy) return;
    wasImported.current = isImported;
    if (document.activeElement === document.body) workspace.current?.querySelector('h2')?.focus({preventScroll: true});
  }, [isImported, state.busy]);
  return workspace;
}
