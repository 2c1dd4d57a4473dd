import type { ScrollViewInstance } from 'react-native';
import type { Swipe } from './types';

/** A shorter way, in units, is that of a hand which clicks. */
const slop = 6;

/** `begin` says what the mouse does on its way, as long as it is held down. */
function onPull(element: HTMLElement, begin: () => (way: number) => void): () => void {
  const start = (down: PointerEvent) => {
    if (down.pointerType !== 'mouse') return;
    const pull = begin();
    const end = new AbortController();
    const { signal } = end;
    let isPulled = false;
    const follow = ({ clientX }: PointerEvent) => {
      const way = down.clientX - clientX;
      isPulled ||= Math.abs(way) > slop;
      if (isPulled) pull(way);
    };
    window.addEventListener('pointermove', follow, { signal });
    // What the mouse is let go over was not meant to be pressed.
    const keep = (click: Event) => isPulled && click.stopPropagation();
    window.addEventListener('click', keep, { signal, capture: true });
    window.addEventListener('pointerup', () => setTimeout(() => end.abort()), { signal });
  };

  // A pull would mark the texts.
  element.style.userSelect = 'none';
  element.addEventListener('pointerdown', start);
  return () => element.removeEventListener('pointerdown', start);
}

const elementOf = (view: ScrollViewInstance) => view.getScrollableNode() as unknown as HTMLElement;

/** For a row of things. */
export const pullRow: Swipe = (row) => {
  if (!row) return;
  const element = elementOf(row);
  return onPull(element, () => {
    const before = element.scrollLeft;
    return (way) => {
      element.scrollLeft = before + way;
    };
  });
};

/** A pull this long turns the page. */
const enough = 40;

/** For a pager, one page at a time. The keyboard's arrows turn its pages too. */
export const turnPages: Swipe = (pager) => {
  if (!pager) return;
  const element = elementOf(pager);
  const turn = (way: number) =>
    element.scrollBy({ left: Math.sign(way) * element.clientWidth, behavior: 'smooth' });

  const stopPulls = onPull(element, () => {
    let isTurned = false;
    return (way) => {
      if (isTurned || Math.abs(way) < enough) return;
      isTurned = true;
      turn(way);
    };
  });

  const press = (event: KeyboardEvent) => {
    const way = { ArrowLeft: -1, ArrowRight: 1 }[event.key];
    if (!way) return;
    // The browser would scroll by a few units.
    event.preventDefault();
    turn(way);
  };
  element.tabIndex = 0;
  element.addEventListener('keydown', press);
  return () => {
    stopPulls();
    element.removeEventListener('keydown', press);
  };
};
