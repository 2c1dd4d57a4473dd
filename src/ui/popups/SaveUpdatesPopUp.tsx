/*
 * Fills a picture alert with a save icon, two translated texts and a row of two buttons. The first
 * button calls `update`, the second `cancel`. No state is kept, so either function has to lead the
 * owner to set `show` to false, or the question stays on the screen.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '../../core/i18n/translate';
import { color } from '../../core/theme/color';
import { font } from '../../core/theme/fonts';
import { scale } from '../../core/theme/windowDimensions';
import { Icon } from '../icon/Icon';
import { PictureAlert } from './PictureAlert';
import { TextButton } from './TextButton';

type Props = {
  show: boolean;
  /** Keeps the changes. */
  update: () => void;
  /** Drops them. */
  cancel: () => void;
  /**
   * Goes on to the corner of the alert, where a missing code becomes null.
   */
  code?: string;
};

/** Asks a member who leaves a form what is to become of his changes. */
export const SaveUpdatesPopUp = ({ show, update, cancel, code }: Props) => (
  <PictureAlert
    visible={show}
    drawing={<Icon name="content-save-outline" size={scale(34)} color={color.forestGreen} />}
    code={code}
    title={translate('amc_update_confirm_pop_up_title')}
    titleStyle={font.bold}
    titleTestID="amc_update_confirm_pop_up_title"
    message={translate('amc_update_confirm_pop_up_text')}
    messageTestID="amc_update_confirm_pop_up_text"
  >
    <View style={styles.buttons}>
      <TextButton
        label={translate('save')}
        color={color.forestGreen}
        onPress={update}
        testID="amc_update_confirm_pop_up_button"
        labelTestID="amc_update_confirm_pop_up_text"
      />
      <TextButton
        label={translate('no')}
        color={color.carnation}
        onPress={cancel}
        testID="amc_update_cancel_pop_up_button"
        labelTestID="amc_update_cancel_pop_up_text"
      />
    </View>
  </PictureAlert>
);

/**
 * The free width goes between the buttons, which puts saving at the starting edge and refusing at
 * the other.
 */
const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', justifyContent: 'space-between', marginHorizontal: scale(8) },
});
