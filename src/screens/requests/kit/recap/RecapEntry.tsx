import { StyleSheet, Text, View } from 'react-native';
import { color } from '../../../../core/theme/color';
import { text } from '../../../../core/theme/texts';
import { scale } from '../../../../core/theme/windowDimensions';
import type { IconName } from '../../../../ui/icon/glyphs';
import { Icon } from '../../../../ui/icon/Icon';

export type RecapEntryProps = {
  label?: string | null;
  value: string;
  /** Stands before the value. */
  icon?: IconName;
  testIDs?: { label?: string; icon?: string; value?: string };
};

/** A value of the request under its small label. */
export const RecapEntry = ({ label, value, icon, testIDs }: RecapEntryProps) => (
  <View style={styles.entry}>
    <Text style={styles.label} testID={testIDs?.label}>
      {label}
    </Text>
    <View style={styles.line}>
      {icon && <Icon name={icon} size={scale(15)} color={color.grey} testID={testIDs?.icon} />}
      <Text style={styles.value} testID={testIDs?.value}>
        {value}
      </Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  entry: { gap: scale(4) },
  label: text.caption,
  line: { flexDirection: 'row', alignItems: 'center', gap: scale(6) },
  value: {
    flexShrink: 1,
    // A browser would let a long word run into the next column.
    minWidth: 0,
    ...text.entry,
  },
});
