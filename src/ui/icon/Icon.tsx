import { StyleSheet } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { glyphs, type IconName } from './glyphs';

type Props = {
  name: IconName;
  size: number;
  color: string;
  testID?: string;
};

/** A drawing alone: the control around it says what it means. */
export function Icon({ name, size, color, testID }: Props) {
  return (
    <Svg
      width={size}
      height={size}
      viewBox="0 0 24 24"
      style={styles.drawing}
      aria-hidden
      testID={testID}
    >
      <Path d={glyphs[name]} fill={color} />
    </Svg>
  );
}

const styles = StyleSheet.create({
  // Beside a long text, too.
  drawing: { flexShrink: 0 },
});
