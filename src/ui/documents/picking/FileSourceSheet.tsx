/*
 * Offers the camera, the gallery and the documents in a bottom sheet that follows the state of
 * `uploads`. A `slotToFill` opens the sheet, a press on a source calls `pickFrom`, and losing the
 * slot closes it again. While `pickingFrom` names a source, the three rows are disabled and the
 * chosen one shows a spinner; the cancel row stays pressable throughout.
 */
import { useEffect, useRef } from 'react';
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';
import { type TextKey, translate } from '../../../core/i18n/translate';
import { color } from '../../../core/theme/color';
import { font } from '../../../core/theme/fonts';
import { scale } from '../../../core/theme/windowDimensions';
import type { Uploads } from '../../../core/uploads/useUploads';
import type { FileSource } from '../../../platform/pickers/types';
import { Divider } from '../../basics/Divider';
import { useAnnouncement } from '../../basics/useAnnouncement';
import { BottomSheet, type BottomSheetHandle } from '../../bottomSheet/BottomSheet';
import { Touchable } from '../../buttons/Touchable';
import { partIds } from '../../partIds';

/**
 * Shown in this order. The first value goes to `pickFrom` and is compared with `pickingFrom`; the
 * second is the row's text.
 */
const sources: [FileSource, TextKey][] = [
  ['camera', 'pec_missing_docs_acess_camera'],
  ['gallery', 'pec_missing_docs_acess_gallery'],
  ['documents', 'pec_missing_docs_acess_files'],
];

export type FileSourceSheetProps = {
  /**
   * Only the part of the uploads that the sheet needs, so that it can be used without the rest.
   */
  uploads: Pick<Uploads, 'slotToFill' | 'pickingFrom' | 'pickFrom' | 'closeSources'>;
  cancelText?: 'cancel' | 'remote_config_cancel_button';
  /** Identify the sources and the last button for interface automation. */
  sourceLabel?: string;
  /**
   * Unlike this one, `sourceLabel` is shared by the three source rows, so their identifiers are
   * the same.
   */
  cancelLabel?: string;
};

/** Where the next file comes from. It stays while photos are made smaller. */
export function FileSourceSheet(props: FileSourceSheetProps) {
  const { uploads, cancelText = 'cancel', sourceLabel, cancelLabel } = props;
  const { slotToFill, pickingFrom } = uploads;
  const sheet = useRef<BottomSheetHandle>(null);
  // The sheet is opened and closed by calls on its handle, not by a prop, so the slot has to be
  // carried over after rendering, when the ref is filled. On the first run without a slot this
  // merely asks a sheet that was not opened to close.
  useEffect(() => {
    if (slotToFill) sheet.current?.open();
    else sheet.current?.close();
  }, [slotToFill]);
  // `onClose` hands a closing that began in the sheet back to the state. If the slot stayed set,
  // setting the same value again would not run the effect, and the sheet would not reopen. As for
  // the rows, a `pickingFrom` of 'gallery' makes the gallery 'working' and the camera and
  // documents 'waiting'; without a `pickingFrom` the state is falsy and all can be pressed.
  return (
    <BottomSheet
      ref={sheet}
      height={scale(270)}
      label={translate('amc_missing_docs_missed_add_button_upload')}
      onClose={uploads.closeSources}
    >
      <View style={styles.content}>
        {sources.map(([source, text]) => (
          <View key={source}>
            <Row
              text={translate(text)}
              state={pickingFrom && (source === pickingFrom ? 'working' : 'waiting')}
              onPress={() => uploads.pickFrom(source)}
              testID={sourceLabel}
            />
            <Divider height={1} color={color.gallery} />
          </View>
        ))}
        <View style={styles.cancel}>
          <Row text={translate(cancelText)} onPress={uploads.closeSources} testID={cancelLabel} />
        </View>
      </View>
    </BottomSheet>
  );
}

type RowProps = {
  text: string;
  /** Its files are being prepared, or those of another row. */
  state?: 'working' | 'waiting' | null;
  onPress: () => void;
  testID?: string;
};

/**
 * A row of the sheet, for a source or for cancelling. Any state disables it, but only 'working'
 * replaces its text and adds the spinner, while 'waiting' just fades it. Without a state, as for
 * the cancel row, it is an ordinary button.
 */
function Row({ text, state, onPress, testID }: RowProps) {
  const idOf = partIds(testID);
  const shown = state === 'working' ? translate('processing') : text;
  // Its name, too, when it can be pressed again: where no picker has opened, nothing else tells.
  useAnnouncement(shown, true);
  return (
    <Touchable
      onPress={onPress}
      disabled={Boolean(state)}
      style={[styles.row, state === 'waiting' && styles.waiting]}
      testID={idOf('_button')}
    >
      {state === 'working' && <ActivityIndicator color={color.forestGreen} />}
      <Text style={styles.text} testID={idOf('_text')} aria-live="polite">
        {shown}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: scale(20) },
  row: {
    flexDirection: 'row',
    minHeight: scale(50),
    alignItems: 'center',
    justifyContent: 'center',
    gap: scale(10),
  },
  waiting: { opacity: 0.4 },
  text: { flexShrink: 1, ...font.medium, fontSize: scale(16), color: color.mineShaft },
  cancel: { marginTop: scale(12), borderRadius: scale(13), backgroundColor: color.concrete },
});
