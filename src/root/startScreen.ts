import type { ScreenParams } from '../core/navigation/navigate';
import { type ScreenId, ScreenNames } from '../core/navigation/ScreenNames';

type Start = { name: ScreenId; params?: ScreenParams };

/**
 * The screen that the app starts on. A development build in a browser takes another one from the
 * address, with its inputs as JSON: /?screen=FaqScreen&data="anonymous"
 */
export function startScreen(): Start {
  if (__DEV__ && typeof location !== 'undefined') {
    const given = new URLSearchParams(location.search);
    const name = Object.values(ScreenNames).find((id) => id === given.get('screen'));
    const input = (key: string) => JSON.parse(given.get(key) ?? 'null') ?? undefined;
    if (name) return { name, params: { data: input('data'), otherData: input('otherData') } };
  }
  return { name: ScreenNames.splashScreen };
}
