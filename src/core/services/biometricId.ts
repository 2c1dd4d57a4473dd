import type { SensorKind } from '../../platform/biometrics/types';

/** The kinds of biometric sensor. */
export const biometricId = {
  touchID: 'touchId',
  faceID: 'faceId',
  faceAndTouchID: 'faceAndTouchId',
} as const satisfies Record<string, SensorKind>;
