/** How many steps back the app can take now. */
let steps = 0;

/** How many entries of the page's history, the current one included, stand for such steps. */
const entries = (): number => history.state?.steps ?? 0;

/** Tells Back from Forward. */
let lastEntries = entries();

/** A browser's Back leaves the page, unless its history holds an entry for what the app can close. */
function provideEntries(): void {
  for (let next = entries() + 1; next <= steps; next += 1) history.pushState({ steps: next }, '');
  lastEntries = entries();
}

/**
 * Says that the app can take one more step back; the returned function, that it can't any longer. The
 * entry stays: it serves the next step.
 */
export function addStep(): () => void {
  steps += 1;
  provideEntries();
  return () => {
    steps -= 1;
  };
}

/** By then the app shows what the step has led to. */
const stepTime = 50;

/** `takeStep` runs when the member presses the browser's Back. Forward brings nothing back. */
export function onPageBack(takeStep: () => void): void {
  window.addEventListener('popstate', () => {
    const isBack = entries() < lastEntries;
    lastEntries = entries();
    if (!isBack) return;
    if (steps > 0) {
      takeStep();
      // A screen that has steps of its own may be there still.
      setTimeout(provideEntries, stepTime);
    } else {
      // Whatever the entries stood for, the app has closed it by itself.
      history.go(-1 - entries());
    }
  });
}
