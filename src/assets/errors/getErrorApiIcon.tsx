/*
 * Maps the icon ids of API errors to drawings and renders the match at the size of the window. Ids
 * that the map doesn't hold get the warning sign.
 */
import type { ComponentType } from 'react';
import type { SvgProps } from 'react-native-svg';
import { errorApiIcon } from '../../core/errors/apiErrorType';
import { scale } from '../../core/theme/windowDimensions';
import { EmptySearch } from './EmptySearch';
import { ExpiredClock } from './ExpiredClock';
import { Hourglass } from './Hourglass';
import { LockedShield } from './LockedShield';
import { PulledPlug } from './PulledPlug';
import { RefusedCard } from './RefusedCard';
import { RefusedDocument } from './RefusedDocument';
import { StoppedPhone } from './StoppedPhone';
import { StuckGear } from './StuckGear';
import { WarningSign } from './WarningSign';

/**
 * The height belongs to a width of 50 and equals the height of the drawing's viewBox; change both
 * together.
 */
type Drawing = readonly [Picture: ComponentType<SvgProps>, height: number];

/**
 * Has to stand before the map, which uses it for i8.
 */
const fallback: Drawing = [WarningSign, 50];

const drawings = new Map<string, Drawing>([
  [errorApiIcon.tokenExpired, [ExpiredClock, 51]],
  [errorApiIcon.i2, [StoppedPhone, 70]],
  [errorApiIcon.i3, [RefusedDocument, 70]],
  [errorApiIcon.i4, [EmptySearch, 50]],
  [errorApiIcon.i5, [LockedShield, 50]],
  [errorApiIcon.i6, [RefusedCard, 60]],
  [errorApiIcon.i7, [Hourglass, 70]],
  [errorApiIcon.i8, fallback],
  [errorApiIcon.i9, [PulledPlug, 50]],
  [errorApiIcon.i10, [StuckGear, 50]],
]);

/** The drawing that goes with a failed call; the server names it in its error code. */
export function getErrorApiIcon(id?: string | null) {
  // The keys are strings, so a null or undefined id is replaced before the lookup.
  const [Picture, height] = drawings.get(id ?? '') ?? fallback;
  // These replace the drawing's own measures, because it spreads its props last.
  return <Picture width={scale(50)} height={scale(height)} />;
}
