import { Circle, G, Path } from 'react-native-svg';

/** What stands in the ring. */
const signs = {
  deposited: 'M0 -3.8V3.4M-3.2 0.4L0 3.6L3.2 0.4',
  done: 'M-3.4 0.2L-0.8 2.8L3.6 -2.6',
  inProgress: 'M0 -4V0.4L3 2.2',
  rejected: 'M-4.6 -4.6L4.6 4.6',
  canceled: 'M-2.8 -2.8L2.8 2.8M2.8 -2.8L-2.8 2.8',
};

export type MarkName = keyof typeof signs;

type Props = { name: MarkName; x: number; y: number; size?: number; color: string };

/** The ring that tells a status, 18 units wide around its place. */
export const Mark = ({ name, x, y, size = 1, color }: Props) => (
  <G
    transform={`translate(${x} ${y}) scale(${size})`}
    fill="none"
    stroke={color}
    strokeWidth={2.2}
    strokeLinecap="round"
    strokeLinejoin="round"
  >
    <Circle r={7.6} />
    <Path d={signs[name]} />
  </G>
);
