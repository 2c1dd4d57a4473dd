import { navigate, navigationType, type ScreenProps } from './navigate';
import type { ScreenId } from './ScreenNames';

/** Makes actions that lay a screen over the one whose id is `componentId`. */
export const pushFrom =
  (componentId: string) =>
  <Id extends ScreenId>(
    screen: Id,
    data?: ScreenProps<Id>['data'],
    otherData?: ScreenProps<Id>['otherData'],
    refresh?: ScreenProps['refresh'],
  ) =>
  (): void =>
    navigate(navigationType.push, screen, componentId, data, otherData, refresh);
