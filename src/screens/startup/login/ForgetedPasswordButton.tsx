import { StyleSheet, Text } from 'react-native';
import { translate } from '../../../core/i18n/translate';
import { color } from '../../../core/theme/color';
import { font } from '../../../core/theme/fonts';
import { scale } from '../../../core/theme/windowDimensions';
import { Touchable } from '../../../ui/buttons/Touchable';

export const ForgetedPasswordButton = ({ callback }: { callback: () => void }) => (
  <Touchable onPress={callback} style={styles.button}>
    <Text style={styles.label}>{translate('forgot_password_title')}</Text>
  </Touchable>
);

const styles = StyleSheet.create({
  button: { justifyContent: 'center', minHeight: 44 },
  label: {
    ...font.medium,
    fontSize: scale(14),
    textDecorationLine: 'underline',
    color: color.white,
  },
});
