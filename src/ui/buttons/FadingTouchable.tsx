import { TouchableOpacity, type TouchableOpacityProps } from 'react-native';

type Props = Omit<TouchableOpacityProps, 'onPress'> & { onPress?: () => void };

/** A button that dims while it is pressed. Without an action it is read out as disabled. */
export const FadingTouchable = ({ onPress, ...props }: Props) => (
  <TouchableOpacity
    accessibilityRole="button"
    aria-disabled={!onPress}
    activeOpacity={0.6}
    onPress={withoutEvent(onPress)}
    {...props}
  />
);

/** Keeps the touch from being taken for an argument that the action could do without. */
export const withoutEvent = (action?: () => void) => action && (() => action());
