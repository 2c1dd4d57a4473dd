import type { LocalNotification } from './types';

/** Milliseconds that a notification stays over the app, as on phones. */
const stay = 6000;

let shown: HTMLElement | undefined;

const line = (text: string, style: string) => {
  const element = Object.assign(document.createElement('div'), { textContent: text, dir: 'auto' });
  element.style.cssText = style;
  return element;
};

export const hideBanner = () => shown?.remove();

/** Its last line. */
export const shownText = () => shown?.querySelector('div:last-child')?.textContent;

/** What a phone shows at the top of its screen, drawn beside the app. A press takes it away. */
export function showBanner({ title, body }: LocalNotification): void {
  hideBanner();
  const banner = document.createElement('div');
  shown = banner;
  banner.role = 'alert';
  banner.style.cssText = 'position: fixed; inset: 8px 8px auto; z-index: 10000';

  const button = document.createElement('button');
  button.style.cssText =
    'width: 100%; padding: 12px 16px; border: 0; border-radius: 16px; cursor: pointer; ' +
    'background: #FFFFFF; color: #333333; font: 15px Barlow, sans-serif; text-align: start; ' +
    'box-shadow: 0 4px 20px rgba(0, 0, 0, 0.35)';
  button.append(line(title, 'font-weight: 700'), line(body, 'margin-top: 2px'));
  button.onclick = () => banner.remove();

  banner.append(button);
  document.body.append(banner);
  setTimeout(() => banner.remove(), stay);
}
