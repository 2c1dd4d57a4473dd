/*
 * Replaces the app's page with a message that it is closed and a button that loads it again, in
 * Arabic or French.
 */
import type { ExitApp } from './types';

const texts = {
  fr: { isClosed: 'L’application est fermée.', open: 'Rouvrir l’application' },
  ar: { isClosed: 'تم إغلاق التطبيق.', open: 'إعادة فتح التطبيق' },
};

const pageStyle = `
  display: grid; place-content: center; justify-items: center; gap: 24px;
  text-align: center; font: 18px Barlow, sans-serif; color: #073D71`;

const buttonStyle = `
  min-height: 48px; padding: 0 24px; border: 0; border-radius: 13px;
  font: 700 16px Barlow, sans-serif; color: #FFFFFF; background: #279F2A; cursor: pointer`;

/** No page may close the tab that somebody else opened. Loading it again starts the app. */
export const exitApp: ExitApp = () => {
  // Any language of the document other than "ar" gets French.
  const { isClosed, open } = document.documentElement.lang === 'ar' ? texts.ar : texts.fr;
  const line = document.createElement('div');
  line.textContent = isClosed;
  const button = document.createElement('button');
  button.textContent = open;
  button.style.cssText = buttonStyle;
  button.onclick = () => location.reload();
  document.body.style.cssText = pageStyle;
  // Takes out whatever the app had drawn in the body. Its scripts aren't stopped by this; only
  // loading the page again ends them.
  document.body.replaceChildren(line, button);
  // An element can take the focus only once it is in the document, so this comes last. Enter then
  // opens the app again.
  button.focus();
};
