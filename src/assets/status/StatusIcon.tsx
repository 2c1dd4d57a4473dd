import Svg, { G, Path } from 'react-native-svg';
import { color } from '../../core/theme/color';
import { Mark, type MarkName } from './Mark';

/** Outlines: closed, and open where a mark stands. Lines: what is on the sheet. */
const sheets = {
  claim: {
    closed:
      'M5.5 2.5H19.5A2 2 0 0 1 21.5 4.5V24.5L17 21.8L12.5 24.5L8 21.8L3.5 24.5V4.5A2 2 0 0 1 5.5 2.5Z',
    open: 'M21.5 12V4.5A2 2 0 0 0 19.5 2.5H5.5A2 2 0 0 0 3.5 4.5V26.5L8 23.8L12 26.2',
    lines: 'M8 8H17M8 12.5H14M8 17H11',
  },
  quote: {
    closed:
      'M6 2.5H15L21.5 9V22A2.5 2.5 0 0 1 19 24.5H6A2.5 2.5 0 0 1 3.5 22V5A2.5 2.5 0 0 1 6 2.5Z',
    open: 'M12 26.5H6A2.5 2.5 0 0 1 3.5 24V5A2.5 2.5 0 0 1 6 2.5H15L21.5 9V12',
    lines: 'M14.5 3V9.5H21M8 14H13M8 18.5H11',
  },
  approval: {
    closed:
      'M8.5 4.5H6A2.5 2.5 0 0 0 3.5 7V22A2.5 2.5 0 0 0 6 24.5H19A2.5 2.5 0 0 0 21.5 22V7A2.5 2.5 0 0 0 19 4.5H16.5',
    open: 'M12 26.5H6A2.5 2.5 0 0 1 3.5 24V7A2.5 2.5 0 0 1 6 4.5H8.5M16.5 4.5H19A2.5 2.5 0 0 1 21.5 7V12',
    lines: 'M8.5 2.5H16.5V6.5H8.5ZM11 10.5V17.5M7.5 14H14.5',
  },
};

const markColors: Partial<Record<MarkName, string>> = {
  done: color.forestGreen,
  rejected: color.carnation,
  canceled: color.fuchsiaPink,
};

type Props = {
  folder: keyof typeof sheets;
  /** None: folders of every status. */
  mark?: Exclude<MarkName, 'deposited'>;
  /** In colour on a white ground; else white. */
  isSelected: boolean;
  size: number;
};

/** A status that a list can be narrowed to: the kind of folder, and its mark. */
export function StatusIcon({ folder, mark, isSelected, size }: Props) {
  const sheet = sheets[folder];
  const main = isSelected ? color.yellow : color.white;
  const markColor = isSelected && mark && markColors[mark];
  return (
    <Svg aria-hidden width={size} height={size} viewBox="0 0 30 30">
      <G fill="none" stroke={main} strokeWidth={2} strokeLinecap="round" strokeLinejoin="round">
        <Path d={mark ? sheet.open : sheet.closed} />
        <Path d={sheet.lines} />
        {!mark && <Path d="M26 8V25.5A3 3 0 0 1 23 28.5H9" />}
      </G>
      {mark && <Mark name={mark} x={21.5} y={21.5} size={0.86} color={markColor || main} />}
    </Svg>
  );
}
