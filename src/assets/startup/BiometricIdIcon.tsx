/*
 * Picks a drawing by the kind of sensor and wraps it in an Svg with a common line style. Each mark
 * is kept as two halves, so that the combined drawing can pair the left of one with the right of
 * the other.
 */
import type { ReactNode } from 'react';
import Svg, { G, Path } from 'react-native-svg';
import { biometricId } from '../../core/services/biometricId';

type Props = {
  /** A value of `biometricId`; any other draws nothing. */
  typeID: string | null | undefined;
  width: number;
  height: number;
  color: string;
};

/**
 * The halves meet at x 24. Each begins with a move command, so joining the strings gives a valid
 * path.
 */
const fingerprint = {
  start:
    'M10 13C14 9 18 7 24 7M7 27C7 17 14 12 24 12M11 36C12 33 12 30 12 27C12 21 17 17 24 17' +
    'M15.5 40.5C17.5 36 17.5 32 17.5 28C17.5 24.5 20 22 24 22M21 43C23 38 24 33 24 28',
  end:
    'M24 7C30 7 34 9 38 13M24 12C34 12 41 17 41 27C41 29 41 31 40.5 33M24 17C31 17 36 21 36 27' +
    'C36 31 35.5 35 34.5 38.5M24 22C28 22 30.5 24.5 30.5 28C30.5 33 29.5 38 27.5 42',
};

const faceMark = {
  start:
    'M5 15V10A5 5 0 0 1 10 5H15M5 33V38A5 5 0 0 0 10 43H15M16 18V21M24 34.5C20.5 34.5 17.5 33 15.5 31',
  end: 'M33 5H38A5 5 0 0 1 43 10V15M33 43H38A5 5 0 0 0 43 38V33M32 18V21M24 34.5C27.5 34.5 30.5 33 32.5 31',
};

/** The sensor that a phone has: fingerprint, face, or one of the two. */
export function BiometricIdIcon({ typeID, width, height, color }: Props) {
  const drawing = (viewBox: string, lines: ReactNode) => (
    <Svg aria-hidden width={width} height={height} viewBox={viewBox}>
      <G fill="none" stroke={color} strokeWidth={2.8} strokeLinecap="round">
        {lines}
      </G>
    </Svg>
  );
  switch (typeID) {
    case biometricId.touchID:
      return drawing('0 0 48 48', <Path d={fingerprint.start + fingerprint.end} />);
    case biometricId.faceID:
      return drawing('0 0 48 48', <Path d={faceMark.start + faceMark.end} />);
    // The half face is shifted by 8 and begins at 32, the fingerprint ends at 24, and the thin
    // divider stands midway at 28. The wider view is needed because the shifted face reaches 51,
    // past the usual 48.
    case biometricId.faceAndTouchID:
      return drawing(
        '5 -3 48 54',
        <>
          <Path d={fingerprint.start} />
          <Path d="M28 1V47" strokeWidth={1.4} />
          <Path d={faceMark.end} transform="translate(8 0)" />
        </>,
      );
    default:
      return null;
  }
}
