import type { ReactNode, Ref } from 'react';
import {
  type HostInstance,
  type StyleProp,
  StyleSheet,
  Text,
  View,
  type ViewStyle,
} from 'react-native';
import { font } from '../../core/theme/fonts';
import { scale } from '../../core/theme/windowDimensions';
import { bar } from './bar';
import { TopStrip } from './TopStrip';

type Props = {
  title?: string;
  /** Of `useTitleFocus`, where the title changes in place. */
  titleRef?: Ref<HostInstance>;
  leftIcons?: ReactNode;
  rightIcons?: ReactNode;
  /** The title stands nearer the start, which leaves a long one more room. */
  leftTitle?: boolean;
  /** Of the title, where what lies below it can't give way. */
  maxFontSizeMultiplier?: number;
  additionalStyles?: StyleProp<ViewStyle>;
};

/** A green title bar with room for icons on both sides. */
export function LHHeader({ title, titleRef, leftIcons, rightIcons, leftTitle, ...props }: Props) {
  return (
    <View style={props.additionalStyles}>
      <TopStrip />
      <View style={bar.ground}>
        <View style={[styles.slot, leftTitle && styles.halfSlot]}>{leftIcons}</View>
        <Text
          ref={titleRef}
          maxFontSizeMultiplier={props.maxFontSizeMultiplier}
          style={[bar.title, styles.title]}
          role="heading"
        >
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
