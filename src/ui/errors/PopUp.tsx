/*
 * Shows an error as a card with its code, icon, title and message, and ends it with one button or
 * two. By default the single "OK" goes through acknowledge, which also logs out when the session
 * has expired. A screen that passes a second label takes over both buttons with its own callbacks,
 * and acknowledge is then out of play.
 */
import { StyleSheet, View } from 'react-native';
import { getErrorApiIcon } from '../../assets/errors/getErrorApiIcon';
import { type ErrorApiResponse, isSessionExpired } from '../../core/errors/errorApiHelper';
import { translate } from '../../core/i18n/translate';
import { AppManager } from '../../core/session/AppManager';
import { color } from '../../core/theme/color';
import { Layer } from '../layer/Layer';
import { type Identified, partIds } from '../partIds';
import { Card } from '../popups/Card';
import { TextButton } from '../popups/TextButton';
import { TitledMessage } from '../popups/TitledMessage';
import { ErrorCode } from './ErrorCode';

/** Two choices of the screen in place of "OK". An empty second label leaves the one "OK". */
export type PopUpButtons =
  | {
      firtsLabel: string;
      firstCallback: () => void;
      /**
       * False or an empty string gives the single "OK"; the first label and both callbacks are
       * then ignored.
       */
      secondLabel: string | false;
      secondCallback: () => void;
    }
  | { secondLabel?: undefined };

type Props = Identified & {
  error: ErrorApiResponse;
  show: boolean;
  callback: () => void;
} & PopUpButtons;

/** A failure as a card. Its "OK" is also what ends an expired session. */
export function PopUp(props: Props) {
  // The props stay whole because the test of props.secondLabel below also tells TypeScript that
  // the first label and the callbacks exist.
  const { error, show, callback, accessibilityLabel } = props;
  const idOf = partIds(accessibilityLabel);

  const acknowledge = () => {
    // Not awaited: callback runs at once, so hiding the card doesn't wait for the logout to
    // finish.
    if (isSessionExpired(error)) void AppManager.logOut();
    callback();
  };

  return (
    <Layer visible={show}>
      <Card>
        <ErrorCode code={error.code} testID={idOf('_popup_code')} />
        <View style={styles.icon} testID={idOf('_popup_icon')}>
          {getErrorApiIcon(error.icon)}
        </View>
        <TitledMessage
          title={error.title ?? ''}
          message={error.message ?? ''}
          isCentred
          titleTestID={idOf('_popup_title')}
          messageTestID={idOf('_popup_message')}
        />
        {props.secondLabel ? (
          <View style={styles.buttons}>
            <TextButton
              label={props.firtsLabel}
              color={color.grey}
              onPress={props.firstCallback}
              testID={idOf('_first_button')}
            />
            <TextButton
              label={props.secondLabel}
              color={color.forestGreen}
              onPress={props.secondCallback}
              testID={idOf('_second_button')}
            />
          </View>
        ) : (
          <View style={[styles.buttons, styles.oneButton]}>
            <TextButton
              label={translate('ok')}
              color={color.forestGreen}
              onPress={acknowledge}
              testID={idOf('_button')}
            />
          </View>
        )}
      </Card>
    </Layer>
  );
}

/**
 * A lone button would stand at the start under space-between; oneButton moves it to the end, where
 * the second of two would be.
 */
const styles = StyleSheet.create({
  icon: { alignItems: 'center' },
  buttons: { flexDirection: 'row', justifyContent: 'space-between' },
  oneButton: { justifyContent: 'flex-end' },
});
