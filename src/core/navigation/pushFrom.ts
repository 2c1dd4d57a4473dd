import { navigate, navigationType, type ScreenParams } from './navigate';
import type { ScreenId } from './ScreenNames';

/** Makes actions that lay a screen over the one whose id is `componentId`. */
export const pushFrom =
  (componentId: string) =>
  (screen: ScreenId, data?: unknown, otherData?: unknown, refresh?: ScreenParams['refresh']) =>
  (): void =>
    navigate(navigationType.push, screen, componentId, data, otherData, refresh);
