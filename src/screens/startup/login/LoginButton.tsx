/*
 * Draws a wide button with an icon, a dividing line and a label, all chosen by `type` from one
 * table, and leaves what a press does to the caller.
 */
import { StyleSheet, Text, View } from 'react-native';
import { isRTL } from '../../../core/i18n/i18n';
import { translate } from '../../../core/i18n/translate';
import { color } from '../../../core/theme/color';
import { font } from '../../../core/theme/fonts';
import { scale } from '../../../core/theme/windowDimensions';
import { Divider } from '../../../ui/basics/Divider';
import { Touchable } from '../../../ui/buttons/Touchable';
import { Icon } from '../../../ui/icon/Icon';

/**
 * Keys and values are the same words, so `loginButtonTypes.signIn` and the plain string `'signIn'`
 * both fit the `type` prop.
 */
export const loginButtonTypes = { signIn: 'signIn', signUp: 'signUp' } as const;

type Props = { type: keyof typeof loginButtonTypes; callback: () => void };

/**
 * Needs an entry for each key of `loginButtonTypes`, as the lookup in the button has no fallback.
 * `as const` keeps the labels literal, so that they can be checked as text keys.
 */
const looks = {
  signIn: {
    icon: 'login-variant',
    label: 'login_connect_button',
    backgroundColor: color.greenWithOpacity,
  },
  signUp: {
    icon: 'account-plus-outline',
    label: 'login_subscribe_button',
    backgroundColor: color.white10Opacity,
  },
} as const;

/** One of the two ways in. */
export function LoginButton({ type, callback }: Props) {
  const { icon, label, backgroundColor } = looks[type];
  return (
    <Touchable onPress={callback} style={[styles.button, { backgroundColor }]}>
      <View style={isRTL() && styles.mirrored}>
        <Icon name={icon} size={scale(24)} color={color.white} />
      </View>
      <Divider width={1} height={scale(22)} color={color.white} />
      <Text style={styles.label}>{translate(label)}</Text>
    </Touchable>
  );
}

/**
 * `mirrored` flips the icon alone, in right-to-left languages; around the whole button it would
 * turn the letters too.
 */
const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scale(14),
    // Higher where large letters need two lines.
    minHeight: scale(56),
    paddingVertical: scale(6),
    paddingHorizontal: scale(20),
    borderRadius: scale(18),
  },
  mirrored: { transform: [{ scaleX: -1 }] },
  label: {
    flex: 1,
    ...font.bold,
    fontSize: scale(17),
    color: color.white,
  },
});
