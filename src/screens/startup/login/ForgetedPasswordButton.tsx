/*
 * Draws the underlined link for a forgotten password and hands its press to the owner; the minimum
 * height of 44 keeps a single line of text easy to hit.
 */
import { StyleSheet, Text } from 'react-native';
import { translate } from '../../../core/i18n/translate';
import { text } from '../../../core/theme/texts';
import { Touchable } from '../../../ui/buttons/Touchable';

export const ForgetedPasswordButton = ({ callback }: { callback: () => void }) => (
  <Touchable onPress={callback} style={styles.button}>
    <Text style={styles.label}>{translate('forgot_password_title')}</Text>
  </Touchable>
);

const styles = StyleSheet.create({
  button: { justifyContent: 'center', minHeight: 44 },
  label: {
    ...text.onColor,
    textDecorationLine: 'underline',
  },
});
