import { View } from 'react-native';

type Props = { width?: number; height?: number; color?: string };

/** A filled rectangle: a rule as wide as its column, or a short bar between items of a row. */
export const Divider = ({ width, height, color }: Props) => (
  <View style={{ width, height, backgroundColor: color }} />
);
