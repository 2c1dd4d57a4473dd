/*
 * Stands where a list failed to load, with either a spinner or an error text and a button to try
 * again. The caller owns isLoading and runs load.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { translate } from '../../core/i18n/translate';
import { color } from '../../core/theme/color';
import { text } from '../../core/theme/texts';
import { scale } from '../../core/theme/windowDimensions';
import { TextButton } from '../popups/TextButton';
import { LiveText } from './LiveText';

type Props = {
  /**
   * While true, the button is gone, so load cannot be pressed twice. When it turns false again,
   * the text is mounted anew and so read out again.
   */
  isLoading: boolean;
  /** Asks the servers once more. */
  load: () => void;
};

/** In place of a list that has not come: nobody knows yet whether it is empty. */
export const MissingList = ({ isLoading, load }: Props) => (
  <View style={styles.box}>
    {isLoading ? (
      <ActivityIndicator accessible aria-busy accessibilityLabel={translate('processing')} />
    ) : (
      <>
        <LiveText style={styles.text}>{translate('api_error_title')}</LiveText>
        <TextButton
          label={translate('api_error_alert_button_2')}
          color={color.forestGreen}
          onPress={load}
        />
      </>
    )}
  </View>
);

const styles = StyleSheet.create({
  box: { alignItems: 'center', gap: scale(12), padding: scale(32) },
  text: { textAlign: 'center', ...text.label },
});
