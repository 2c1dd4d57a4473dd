/*
 * Draws the icon of a counter-visit by looking up its type in a table of path data and painting up
 * to three layers: a white ground, stroked lines and filled details. A type without an entry gets
 * the office drawing.
 */
import Svg, { Path } from 'react-native-svg';
import type { CounterVisitType } from '../../core/server/records/folders';
import { entryOf } from '../../core/tables/entryOf';
import { color as palette } from '../../core/theme/color';

type Props = {
  /** Where the visit is made: "CV_OFFICE" and its sisters. */
  type?: string | null;
  width: number;
  height: number;
  /**
   * Colours the lines and the fills; the ground stays white.
   */
  color: string;
};

/**
 * The box is the viewBox that the paths are measured in, so each drawing has its own. Layers left
 * out are not painted.
 */
type Drawing = { box: string; ground?: string; lines: string; fills?: string };

/**
 * Must stand above the table, which reads it while the module loads.
 */
const office: Drawing = {
  box: '0 0 12 12',
  lines: 'M2 11.4V1.6A1 1 0 0 1 3 .6H9A1 1 0 0 1 10 1.6V11.4M.6 11.4H11.4M5 11.4V8.8H7V11.4',
  fills: 'M3.7 2.4H5.2V3.9H3.7ZM6.8 2.4H8.3V3.9H6.8ZM3.7 5.3H5.2V6.8H3.7ZM6.8 5.3H8.3V6.8H6.8Z',
};

/**
 * The Record type makes the compiler ask for a drawing for each new visit type.
 */
const drawings: Record<CounterVisitType, Drawing> = {
  CV_OFFICE: office,
  CV_FOLDER: {
    box: '0 0 17 14',
    ground: 'M0 0H17V14H0Z',
    lines:
      'M1 11.6V2.4A1.4 1.4 0 0 1 2.4 1H6.2L8 3H14.6A1.4 1.4 0 0 1 16 4.4V11.6A1.4 1.4 0 0 1 14.6 13H2.4A1.4 1.4 0 0 1 1 11.6ZM1 5.6H16',
  },
  CV_HOSPITAL: {
    box: '0 0 11 13',
    lines: 'M1 12.4V1.6A1 1 0 0 1 2 .6H9A1 1 0 0 1 10 1.6V12.4M.4 12.4H10.6M4.5 12.4V10H6.5V12.4',
    fills:
      'M5 1.7H6V2.5H6.8V3.5H6V4.3H5V3.5H4.2V2.5H5ZM2.7 5.3H4.1V6.5H2.7ZM6.9 5.3H8.3V6.5H6.9ZM2.7 7.6H4.1V8.8H2.7ZM6.9 7.6H8.3V8.8H6.9Z',
  },
  CV_HOME: {
    box: '0 0 15 13',
    lines:
      'M.8 7.2L5 3.4L9.2 7.2M1.8 6.4V12.4H8.2V6.4M4 12.4V9.2H6V12.4M7.2 3.4V1.6A1 1 0 0 1 8.2 .6H13A1 1 0 0 1 14 1.6V12.4H8.2',
    fills: 'M10.7 2.6H12.1V4H10.7ZM10.7 5.6H12.1V7H10.7ZM10.7 8.6H12.1V10H10.7Z',
  },
};

/** The building, or the folder, that a counter-visit is about. */
export function CounterVisitTypeIcon({ type, color, ...size }: Props) {
  const { box, ground, lines, fills } = entryOf(drawings, type) ?? office;
  return (
    <Svg aria-hidden {...size} viewBox={box}>
      {ground && <Path d={ground} fill={palette.white} />}
      <Path
        d={lines}
        fill="none"
        stroke={color}
        strokeWidth={1.1}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      {fills && <Path d={fills} fill={color} />}
    </Svg>
  );
}
