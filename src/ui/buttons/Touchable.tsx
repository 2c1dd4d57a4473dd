import type { ReactNode } from 'react';
import {
  Platform,
  type StyleProp,
  StyleSheet,
  TouchableNativeFeedback,
  type TouchableOpacityProps,
  View,
  type ViewStyle,
} from 'react-native';
import { platforms } from '../../core/settings/platforms';
import { FadingTouchable, withoutEvent } from './FadingTouchable';

/** What a screen reader says of it: the text that it holds, a button, unless told otherwise. */
type Spoken = Pick<
  TouchableOpacityProps,
  'accessibilityLabel' | 'accessibilityRole' | 'aria-checked' | 'aria-expanded' | 'aria-selected'
>;

type Props = Spoken & {
  onPress?: () => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Identifies it for interface automation. */
  testID?: string;
  children?: ReactNode;
};

/** The tap area under most controls, with the press feedback that the phone's users know. */
export function Touchable({ style, children, disabled: isDisabled, ...props }: Props) {
  // To a phone's screen reader "false" says more than that there is no action.
  const disabled = isDisabled || undefined;
  if (Platform.OS === platforms.android) {
    return (
      <TouchableNativeFeedback
        useForeground
        accessibilityRole="button"
        aria-disabled={disabled || !props.onPress}
        disabled={disabled}
        {...props}
        onPress={withoutEvent(props.onPress)}
      >
        <View style={[style, styles.clipped]}>{children}</View>
      </TouchableNativeFeedback>
    );
  }
  return (
    <FadingTouchable style={style} disabled={disabled} {...props}>
      {children}
    </FadingTouchable>
  );
}

/** Android keeps its ripple inside round corners only when it lies over the content and is cut off. */
const styles = StyleSheet.create({ clipped: { overflow: 'hidden' } });
