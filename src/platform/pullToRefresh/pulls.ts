/** So far, in units, a list has to be pulled down before it hears of it. */
const enough = 80;

/**
 * Listens for pulls on a list by finger or mouse. `show` is told how far one has come, from 0 to 1;
 * `onPull` hears of those that were let go at 1.
 */
export function listenToPulls(
  list: HTMLElement,
  show: (progress: number) => void,
  onPull: () => void,
): () => void {
  const listening = new AbortController();
  const { signal } = listening;
  // Or the browser would load the whole page again, and a mouse would mark the texts.
  list.style.overscrollBehaviorY = 'contain';
  list.style.userSelect = 'none';

  let start: number | undefined;
  let progress = 0;

  function move(to: number): void {
    // A finger may bring the list to its top first: the pull begins there.
    start = list.scrollTop > 0 ? undefined : Math.min(start ?? to, to);
    progress = start === undefined ? 0 : Math.min((to - start) / enough, 1);
    show(progress);
  }

  function letGo(isMeant: boolean): void {
    const isPulled = isMeant && progress === 1;
    start = undefined;
    progress = 0;
    show(0);
    if (isPulled) onPull();
  }

  const byFinger = { signal, passive: true };
  list.addEventListener('touchmove', ({ touches }) => move(touches[0]!.clientY), byFinger);
  list.addEventListener('touchend', () => letGo(true), byFinger);
  list.addEventListener('touchcancel', () => letGo(false), byFinger);

  const pullWithMouse = ({ button, clientY }: MouseEvent) => {
    if (button !== 0) return;
    const pull = new AbortController();
    let hasMoved = false;
    const listen = { signal: pull.signal, capture: true };
    const follow = (event: MouseEvent) => {
      hasMoved ||= event.clientY - clientY > 8;
      if (hasMoved) move(event.clientY);
    };
    const end = () => {
      letGo(true);
      setTimeout(() => pull.abort());
    };
    window.addEventListener('mousemove', follow, listen);
    window.addEventListener('mouseup', end, listen);
    // What the mouse is let go over was not meant to be pressed.
    window.addEventListener('click', (click) => hasMoved && click.stopPropagation(), listen);
  };
  list.addEventListener('mousedown', pullWithMouse, { signal });

  return () => listening.abort();
}
