import {
  CommonActions,
  createNavigationContainerRef,
  StackActions,
} from '@react-navigation/native';
import type { ScreenInputs } from './ScreenInputs';
import type { ScreenId } from './ScreenNames';

export const navigationType = {
  push: 'push',
  setRoot: 'setRoot',
} as const;

type NavigationType = (typeof navigationType)[keyof typeof navigationType];

/** What a screen is opened with. */
export type ScreenParams = {
  data?: unknown;
  otherData?: unknown;
  /** Called by a pushed screen when it changed something that the screen below shows. */
  refresh?: () => void;
  /** Called by a pushed screen when it goes back or has finished its job. */
  onPopNavigate?: () => void;
};

/** One of a screen's inputs; undefined where `ScreenInputs` has none. */
type Input<Id extends ScreenId, Name extends 'data' | 'otherData'> =
  ScreenInputs extends Record<Id, Record<Name, infer Value>> ? Value : undefined;

/** What a screen receives: `ScreenProps<'Login'>`, or `ScreenProps` when it takes no inputs. */
export type ScreenProps<Id extends ScreenId = ScreenId> = ScreenParams & {
  /** The screen's own id: it pushes from it and pops itself with it. */
  componentId: string;
  data?: Input<Id, 'data'>;
  otherData?: Input<Id, 'otherData'>;
};

export const navigationRef = createNavigationContainerRef<Record<ScreenId, ScreenParams>>();

/** How long a pushed screen slides in. */
export const slideDuration = 500;

/** The screens of the stack, the one on top last. */
const openScreens = () => navigationRef.getRootState()?.routes ?? [];

let lastPush = { screen: '', from: '', at: 0 };

/** True for a second tap on what opened a screen, while that one is still sliding in. */
function isPushedTwice(screen: ScreenId, from: string): boolean {
  const at = Date.now();
  const again =
    lastPush.screen === screen && lastPush.from === from && at - lastPush.at < slideDuration;
  if (!again) lastPush = { screen, from, at };
  return again;
}

/**
 * The only way to change screens. "setRoot" replaces everything by one screen, which gets `data`
 * and `otherData` only; "push" lays a screen over the one whose id is `componentId`, if that has not
 * gone meanwhile.
 */
export function navigate<Id extends ScreenId>(
  type: NavigationType,
  screen: Id,
  componentId?: string | null,
  data?: ScreenProps<Id>['data'],
  otherData?: ScreenProps<Id>['otherData'],
  refresh?: ScreenParams['refresh'],
  onPopNavigate?: ScreenParams['onPopNavigate'],
): void {
  if (type === navigationType.setRoot) {
    const params: ScreenParams = { data, otherData };
    navigationRef.dispatch(CommonActions.reset({ routes: [{ name: screen, params }] }));
    return;
  }
  const from = openScreens().find(({ key }) => key === componentId);
  if (from && !isPushedTwice(screen, from.key)) {
    const params: ScreenParams = { data, otherData, refresh, onPopNavigate };
    navigationRef.dispatch(StackActions.push(screen, params));
  }
}

/** Takes a screen off the stack, with any that lie over it. One that has gone already stays gone. */
export function pop(componentId: string): void {
  const screens = openScreens();
  const position = screens.findIndex(({ key }) => key === componentId);
  if (position > 0) navigationRef.dispatch(StackActions.pop(screens.length - position));
}
