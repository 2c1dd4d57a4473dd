/*
 * Lays out a title between a back arrow and an optional icon button, below a strip that covers the
 * status line. Both controls only pass presses on, to pop and onRightIconPress, so navigation
 * stays with the screen.
 */
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { type HeaderIconName, HeaderIcons } from '../../assets/icons/HeaderIcons';
import { type TextKey, translate } from '../../core/i18n/translate';
import { color } from '../../core/theme/color';
import { font } from '../../core/theme/fonts';
import { reach } from '../buttons/reach';
import { Touchable } from '../buttons/Touchable';
import { BackArrow } from './BackArrow';
import { bar } from './bar';
import { TopStrip } from './TopStrip';

type Props = {
  title?: string;
  /**
   * The arrow is drawn even without it.
   */
  pop?: () => void;
  rightIcon?: HeaderIconName;
  rightWidthIcon?: number;
  rightHeightIcon?: number;
  onRightIconPress?: () => void;
  additionalStyle?: StyleProp<ViewStyle>;
};

/**
 * The icon has no text of its own, so screen readers depend on this. The Record type makes a new
 * icon name fail to compile until it has a label here.
 */
const iconLabels: Record<HeaderIconName, TextKey> = {
  clockHistoryIcon: 'rib-history-rbsheet-title',
};

/** A green title bar with a way back and at most one icon. */
export function LsHeader({ title, pop, rightIcon, additionalStyle, ...icon }: Props) {
  return (
    <View style={additionalStyle}>
      <TopStrip />
      <View style={bar.ground}>
        <View style={styles.side}>
          <BackArrow onPress={pop} />
        </View>
        <Text style={[bar.title, styles.title]} role="heading">
          {title}
        </Text>
        <View style={[styles.side, styles.end]}>
          {rightIcon && (
            <Touchable
              onPress={icon.onRightIconPress}
              style={reach}
              accessibilityLabel={translate(iconLabels[rightIcon])}
            >
              <HeaderIcons
                name={rightIcon}
                width={icon.rightWidthIcon}
                height={icon.rightHeightIcon}
                color={color.white}
              />
            </Touchable>
          )}
        </View>
      </View>
    </View>
  );
}

/**
 * The sides get equal shares, so the title stays centred even when the right one is empty: of 300
 * points, 15, 270 and 15.
 */
const styles = StyleSheet.create({
  side: { flex: 5, alignItems: 'flex-start' },
  end: { alignItems: 'flex-end' },
  title: { flex: 90, ...font.bold },
});
