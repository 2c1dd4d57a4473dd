import Svg, { Path } from 'react-native-svg';
import { glyphs, type IconName } from './glyphs';

type Props = {
  name: IconName;
  size: number;
  color: string;
  accessibilityLabel?: string;
};

export function Icon({ name, size, color, accessibilityLabel }: Props) {
  return (
    <Svg width={size} height={size} viewBox="0 0 24 24" accessibilityLabel={accessibilityLabel}>
      <Path d={glyphs[name]} fill={color} />
    </Svg>
  );
}
