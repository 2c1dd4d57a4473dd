import { type ComponentType, createElement } from 'react';
import { LogBox } from 'react-native';
import { App } from '../root/App';
import { logIn } from './logIn';
import { Showcase } from './Showcase';

/** What the address asks for: /?showcase=sheets or /?member=0600000001 */
const asked = (name: string) => globalThis.location?.search.match(`[?&]${name}=(\\w+)`)?.[1];

/** Starts a development build: the app, the app with a member logged in, or the shared widgets. */
export function startDevelopment(show: (Root: ComponentType) => void): void {
  // Screens hand each other callbacks, which is fine while nothing stores the open ones.
  LogBox.ignoreLogs(['Non-serializable values were found in the navigation state']);
  const page = asked('showcase');
  const member = asked('member');
  if (page) show(() => createElement(Showcase, { page }));
  else if (member) logIn(member).then(() => show(App));
  else show(App);
}
