import {useEffect, useRef} from 'react';

/** Here a phone's keyboard covers what is being typed for. A narrow window on a desktop has none. */
const LITTLE_ROOM = '(pointer: coarse) and (width < 44rem), (pointer: coarse) and (height < 30rem)';
const GAP = 12;

const scrollArea = (element: Element) => element.closest<HTMLElement>('.app-content')!;

/** How far the page is scrolled when `element` stands at its top. One that sticks there already is asked for its own place. */
export function offsetAtTop(element: HTMLElement) {
  const area = scrollArea(element);
  element.style.position = 'static';
  const {top} = element.getBoundingClientRect();
  element.style.position = '';
  return Math.max(0, area.scrollTop + top - area.getBoundingClientRect().top - GAP);
}

/** Pinching changes the height, but not the product. */
const seenHeight = ({height, scale} = visualViewport!) => height * scale;

/**
 * The element that bears this reference moves to the top of the page when one of its text fields gets the focus, and
 * again when the keyboard has taken its room: some browsers shrink the page for it, others only the part that is seen.
 * It moves on as far as it takes to show the last match of `outcome`, but never past the field. Once the user has
 * scrolled, it stays where it is.
 */
export function useBroughtToTop<Target extends HTMLElement = HTMLElement>(outcome?: string) {
  const target = useRef<Target>(null);
  useEffect(() => {
    const element = target.current!;
    const area = scrollArea(element);
    const page = area.firstElementChild as HTMLElement;
    const listening = new AbortController();

    const offsetFor = (field: HTMLInputElement) => {
      const top = offsetAtTop(element);
      const shown = outcome && [...element.querySelectorAll(outcome)].at(-1);
      if (!shown) return Math.max(area.scrollTop, top);
      const seenUntil = Math.min(seenHeight(), area.getBoundingClientRect().bottom);
      const needed = area.scrollTop + shown.getBoundingClientRect().bottom + GAP - seenUntil;
      return Math.max(top, Math.min(needed, offsetAtTop(field.labels?.[0] ?? field)));
    };

    const place = (field: HTMLInputElement) => {
      window.scrollTo(0, 0); // Safari pans the whole frame to where the field was
      const offset = offsetFor(field);
      // Enough to scroll with one short result too, and still enough when the keyboard has gone.
      const height = Math.max(Number.parseFloat(page.style.minBlockSize) || 0, offset + area.clientHeight);
      page.style.minBlockSize = `${height}px`;
      area.scrollTop = offset;
    };

    const follow = ({target: field}: FocusEvent) => {
      if (!(field instanceof HTMLInputElement) || !matchMedia(LITTLE_ROOM).matches) return;
      const held = new AbortController();
      const {signal} = held;
      const release = () => held.abort();
      let seen = seenHeight();
      const placeAgain = () => {
        if (seenHeight() < seen) place(field);
        seen = seenHeight();
      };
      // Nothing moves under a pressed finger or mouse.
      if (field.matches(':active')) field.addEventListener('click', () => place(field), {once: true, signal});
      else place(field);
      visualViewport!.addEventListener('resize', placeAgain, {signal});
      field.addEventListener('blur', release, {signal});
      area.addEventListener('touchmove', release, {signal, passive: true});
      area.addEventListener('wheel', release, {signal, passive: true});
    };
    element.addEventListener('focusin', follow, {signal: listening.signal});
    return () => listening.abort();
  }, [outcome]);
  return target;
}
