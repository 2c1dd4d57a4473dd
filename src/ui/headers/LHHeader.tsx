import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { font } from '../../core/theme/fonts';
import { scale } from '../../core/theme/windowDimensions';
import { bar } from './bar';
import { TopStrip } from './TopStrip';

type Props = {
  title?: string;
  leftIcons?: ReactNode;
  rightIcons?: ReactNode;
  /** The title stands nearer the start, which leaves a long one more room. */
  leftTitle?: boolean;
  additionalStyles?: StyleProp<ViewStyle>;
};

/** A green title bar with room for icons on both sides. */
export function LHHeader({ title, leftIcons, rightIcons, leftTitle, additionalStyles }: Props) {
  return (
    <View style={additionalStyles}>
      <TopStrip />
      <View style={bar.ground}>
        <View style={[styles.slot, leftTitle && styles.halfSlot]}>{leftIcons}</View>
        <Text style={[bar.title, styles.title]} role="heading">
          {title}
        </Text>
        <View style={[styles.slot, styles.end]}>{rightIcons}</View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  slot: { flexDirection: 'row', flexGrow: 1, flexBasis: scale(48) },
  halfSlot: { flexGrow: 0.5, flexBasis: scale(24) },
  end: { justifyContent: 'flex-end' },
  title: { flexShrink: 1, ...font.semiBold },
});
