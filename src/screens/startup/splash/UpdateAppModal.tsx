/*
 * Offers another version of the app in a pop-up with one or two buttons. The parent controls when
 * it is seen and what the buttons do. Whether `secondCallback` is given decides both the choice
 * and the layout.
 */
import { StyleSheet, View } from 'react-native';
import { UpdatePicture } from '../../../assets/startup/UpdatePicture';
import { translate } from '../../../core/i18n/translate';
import { color } from '../../../core/theme/color';
import { font } from '../../../core/theme/fonts';
import { scale } from '../../../core/theme/windowDimensions';
import { Layer } from '../../../ui/layer/Layer';
import { Card } from '../../../ui/popups/Card';
import { TextButton } from '../../../ui/popups/TextButton';
import { TitledMessage } from '../../../ui/popups/TitledMessage';

type Props = {
  showModal: boolean;
  /** Opens the store. */
  firstCallback: () => void;
  /** Goes on with the installed version; a required update leaves no such choice. */
  secondCallback?: () => void;
};

/**
 * Neither button hides the pop-up by itself: it goes when the parent sets `showModal` to false.
 * After a press on the download button it therefore stays until the parent says otherwise.
 */
export function UpdateAppModal({ showModal, firstCallback, secondCallback }: Props) {
  // The same test on `secondCallback` adds the cancel button and the `apart` style, so the two
  // can't disagree.
  return (
    <Layer visible={showModal}>
      <Card>
        <View style={styles.picture}>
          <UpdatePicture width={scale(200)} height={scale(150)} />
        </View>
        <TitledMessage
          title={translate('remote_config_title')}
          message={translate('remote_config_message')}
          isCentred
        />
        <View style={[styles.buttons, secondCallback && styles.apart]}>
          {secondCallback && (
            <TextButton
              label={translate('remote_config_cancel_button')}
              color={color.grey}
              onPress={secondCallback}
            />
          )}
          <TextButton
            label={translate('remote_config_download_button')}
            color={color.forestGreen}
            labelStyle={styles.strong}
            onPress={firstCallback}
          />
        </View>
      </Card>
    </Layer>
  );
}

/**
 * `apart` has to come after `buttons` in the style array, as the later `justifyContent` wins: two
 * buttons go to the sides, a single one stays in the middle.
 */
const styles = StyleSheet.create({
  picture: { alignItems: 'center' },
  buttons: { flexDirection: 'row', justifyContent: 'center', marginHorizontal: scale(12) },
  apart: { justifyContent: 'space-between' },
  strong: font.bold,
});
