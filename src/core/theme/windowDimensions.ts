import { Dimensions, Platform } from 'react-native';
import { platforms } from '../settings/platforms';

const { width, height } = Dimensions.get('window');
const screen = Dimensions.get('screen');

/**
 * A message may start this code on a phone that is held sideways, before there is a window: by then
 * Android knows only how the phone is held. Browsers have no such start. On a screen that stands
 * upright a wide window is half of it, shared with another app.
 */
const isSideways = Platform.OS !== 'web' && screen.width > screen.height;
const window = isSideways
  ? { width: Math.min(width, height), height: Math.max(width, height) }
  : { width, height };

/** The window as it was at start; the app is shown in portrait only. */
export const windowDimensions = {
  width: window.width,
  height: Platform.OS === platforms.ios ? window.height + 40 : window.height,
};

/** The screen that the sizes of the design were drawn for. */
const design = { width: 375, height: 812 };

/** A width of the design, on this screen. */
export const scale = (size: number) => (windowDimensions.width / design.width) * size;

/** A height of the design, on this screen. Texts stay readable on the lowest ones. */
export const verticalScale = (size: number) => Math.max(0.9, window.height / design.height) * size;

/** Half-way between the design's size and the scaled one: for texts and small gaps. */
export const moderateScale = (size: number) => size + (scale(size) - size) / 2;
