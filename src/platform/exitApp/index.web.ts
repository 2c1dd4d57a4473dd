import type { ExitApp } from './types';

/** No page may close the tab that somebody else opened. Loading it again starts the app. */
export const exitApp: ExitApp = () => {
  const lines = [
    ['fr', 'L’application est fermée.'],
    ['ar', 'تم إغلاق التطبيق.'],
  ].map(([lang = '', text = '']) => {
    const line = document.createElement('p');
    return Object.assign(line, { lang, dir: 'auto', textContent: text });
  });
  document.body.style.cssText =
    'display: grid; place-content: center; text-align: center; font: 18px Barlow, sans-serif';
  document.body.replaceChildren(...lines);
};
