import Svg, { Circle, G, Path } from 'react-native-svg';
import { color as palette } from '../../core/theme/color';
import { Mark, type MarkName } from './Mark';

type Size = { width: number; height: number };

type Props = Size & {
  /** The mark alone, for a card. */
  small?: boolean;
  /** White all over. */
  disbaled?: boolean;
  /** One colour all over; goes before `disbaled`. */
  customColor?: string;
  /** Something waits for the member. */
  hasDot?: boolean;
};

type FolderProps = Omit<Props, 'disbaled' | 'customColor'> & {
  mark: MarkName;
  /** Of the large and of the small drawing. */
  colors: [folder: string, mark: string, small: string];
};

const stroke = { fill: 'none', strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

/** A folder that is open where its mark stands. */
function MarkedFolder({ mark, colors, small, hasDot, ...size }: FolderProps) {
  const [folder, ring, alone] = colors;
  if (small) {
    return (
      <Svg aria-hidden {...size} viewBox="0 0 12 12">
        <Mark name={mark} x={6} y={6} size={0.68} color={alone} />
      </Svg>
    );
  }
  return (
    <Svg aria-hidden {...size} viewBox="0 0 40 34">
      <Path
        {...stroke}
        d="M19.5 30H5A3 3 0 0 1 2 27V5A3 3 0 0 1 5 2H12.5L16.5 6H32A3 3 0 0 1 35 9V12.5"
        stroke={folder}
        strokeWidth={2.6}
      />
      <Mark name={mark} x={31} y={24.6} color={ring} />
      {hasDot && <Circle cx={35} cy={5} r={4.6} fill={palette.carnation} />}
    </Svg>
  );
}

/** The folder of a status in its own two colours, unless it is to have one. */
const folderIcon =
  (mark: MarkName, markColor: string) =>
  ({ customColor, disbaled = false, ...props }: Props) => {
    const one = customColor ?? (disbaled ? palette.white : undefined);
    const colors: FolderProps['colors'] = [one ?? palette.buttercup, one ?? markColor, markColor];
    return <MarkedFolder {...props} mark={mark} colors={colors} />;
  };

export const DepositedAmcIcon = folderIcon('deposited', palette.curiousBlue);
export const ReimbursedAmcIcon = folderIcon('done', palette.forestGreen);
export const RejectedAmcIcon = folderIcon('rejected', palette.carnation);

type OneColour = Size & { color?: string };

export const InprogressAmcIcon = ({
  color = palette.white,
  ...props
}: OneColour & Pick<Props, 'small' | 'hasDot'>) => (
  <MarkedFolder {...props} mark="inProgress" colors={[color, color, palette.buttercup]} />
);

/** Two folders, one behind the other. */
export const AllAmcIcon = ({ color = palette.white, ...size }: OneColour) => (
  <Svg aria-hidden {...size} viewBox="0 0 26 22">
    <G {...stroke} stroke={color} strokeWidth={1.8}>
      <Path d="M3.2 5.2H7.6L9.9 7.6H19.3A2 2 0 0 1 21.3 9.6V18.8A2 2 0 0 1 19.3 20.8H3.2A2 2 0 0 1 1.2 18.8V7.2A2 2 0 0 1 3.2 5.2Z" />
      <Path d="M6 1.2H11.4L13.7 3.6H22.8A2 2 0 0 1 24.8 5.6V16" />
    </G>
  </Svg>
);
