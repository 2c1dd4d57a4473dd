import { View } from 'react-native';

type Props = {
  borderLeftWidth?: number;
  borderLeftColor?: string;
  borderBottomWidth?: number;
  borderBottomColor?: string;
  height?: number;
};

/** An empty view whose border is the line. */
export const BorderDivider = (border: Props) => <View style={border} />;
