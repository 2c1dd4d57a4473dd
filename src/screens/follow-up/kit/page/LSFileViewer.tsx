/*
 * Offers a file in a bottom sheet with two buttons, one to show it and one to cancel. The parent
 * steers the sheet through `filePath`: a path opens it and null closes it. Showing the file does
 * not call `onClose`, so the sheet stays ready for another look.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { translate } from '../../../../core/i18n/translate';
import { color } from '../../../../core/theme/color';
import { scale } from '../../../../core/theme/windowDimensions';
import { BottomSheet, type BottomSheetHandle } from '../../../../ui/bottomSheet/BottomSheet';
import { dashed } from '../../../../ui/buttons/dashed';
import { LHButtons } from '../../../../ui/buttons/LHButtons';
import { LHStyledButton } from '../../../../ui/buttons/LHStyledButton';
import { downloadFileDirectly } from '../../../../ui/documents/downloadFileDirectly';
import { Icon } from '../../../../ui/icon/Icon';

type Props = {
  /** On this phone; null while nothing is offered. */
  filePath: string | null;
  /**
   * Called by the cancel button and handed to the sheet as well. The parent should set `filePath`
   * to null here, since cancel does not close the sheet by itself.
   */
  onClose: () => void;
};

/** Lets the press be seen before the viewer covers it. */
const delay = 100;

/** Offers to show a file that has arrived, as often as the member likes. */
export function LSFileViewer({ filePath, onClose }: Props) {
  const sheet = useRef<BottomSheetHandle>(null);
  // The sheet opens and closes by calls on its ref, so this effect turns a change of the prop into
  // such a call. The same path passed twice does not open it again: null has to come in between.
  useEffect(() => {
    if (filePath === null) sheet.current?.close();
    else sheet.current?.open();
  }, [filePath]);
  return (
    <BottomSheet
      ref={sheet}
      height={scale(180)}
      label={translate('my_appointment_show_detail_button')}
      onClose={onClose}
    >
      <View style={styles.buttons}>
        <LHButtons
          {...dashed}
          dividerColor={color.forestGreen}
          icon={<Icon name="file-eye-outline" size={scale(22)} color={color.forestGreen} />}
          title={translate('my_appointment_show_detail_button')}
          onPress={() => filePath && setTimeout(() => downloadFileDirectly(filePath), delay)}
        />
        <LHStyledButton
          title={translate('cancel')}
          titleColor={color.emperor}
          backgroundColor={color.white}
          borderColor={color.alto}
          height={scale(48)}
          onPress={onClose}
        />
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  buttons: { gap: scale(12), paddingHorizontal: scale(20), paddingVertical: scale(8) },
});
