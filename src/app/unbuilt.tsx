import { StyleSheet, Text, View } from 'react-native';
import { color } from '../core/theme/color';
import { font } from '../core/theme/fonts';

/** Holds the place of a screen that does not exist yet. */
export const unbuilt = (name: string) => () => (
  <View style={styles.page}>
    <Text role="heading" style={styles.name}>
      {name}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: color.white },
  name: { ...font.semiBold, fontSize: 20, color: color.forestGreen },
});
