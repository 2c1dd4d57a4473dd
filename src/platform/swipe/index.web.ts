import type { SwipeWithMouse } from './types';

/** A pull this long, in units, turns the page. */
const enough = 40;

export const swipeWithMouse: SwipeWithMouse = (pager) => {
  if (!pager) return;
  const element = pager.getScrollableNode() as unknown as HTMLElement;
  // A pull would mark its texts.
  element.style.userSelect = 'none';

  const start = (down: PointerEvent) => {
    if (down.pointerType !== 'mouse') return;
    const pull = new AbortController();
    const { signal } = pull;
    let isTurned = false;
    const turn = ({ clientX }: PointerEvent) => {
      const way = down.clientX - clientX;
      if (isTurned || Math.abs(way) < enough) return;
      isTurned = true;
      element.scrollBy({ left: Math.sign(way) * element.clientWidth, behavior: 'smooth' });
    };
    window.addEventListener('pointermove', turn, { signal });
    // What the mouse is let go over was not meant to be pressed.
    const keep = (click: Event) => isTurned && click.stopPropagation();
    window.addEventListener('click', keep, { signal, capture: true });
    window.addEventListener('pointerup', () => setTimeout(() => pull.abort()), { signal });
  };

  element.addEventListener('pointerdown', start);
  return () => element.removeEventListener('pointerdown', start);
};
