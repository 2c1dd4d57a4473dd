import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { color } from '../../core/theme/color';

/** The green behind the phone's own status line, above a green title bar. */
export function TopStrip() {
  const { top } = useSafeAreaInsets();
  return <View style={{ height: top, backgroundColor: color.forestGreen }} />;
}
