import { useEffect, useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { type TextKey, translate } from '../../../core/i18n/translate';
import { color } from '../../../core/theme/color';
import { font } from '../../../core/theme/fonts';
import { scale } from '../../../core/theme/windowDimensions';
import type { Uploads } from '../../../core/uploads/useUploads';
import type { FileSource } from '../../../platform/pickers/types';
import { Divider } from '../../basics/Divider';
import { BottomSheet, type BottomSheetHandle } from '../../bottomSheet/BottomSheet';
import { Touchable } from '../../buttons/Touchable';
import { type Identified, partIds } from '../../partIds';

const sources: [FileSource, TextKey][] = [
  ['camera', 'pec_missing_docs_acess_camera'],
  ['gallery', 'pec_missing_docs_acess_gallery'],
  ['documents', 'pec_missing_docs_acess_files'],
];

export type FileSourceSheetProps = {
  uploads: Pick<Uploads, 'isChoosingSource' | 'pickFrom' | 'closeSources'>;
  cancelText?: 'cancel' | 'remote_config_cancel_button';
  /** Identify the sources and the last button for interface automation. */
  sourceLabel?: string;
  cancelLabel?: string;
};

/** Where the next file comes from. */
export function FileSourceSheet(props: FileSourceSheetProps) {
  const { uploads, cancelText = 'cancel', sourceLabel, cancelLabel } = props;
  const { isChoosingSource } = uploads;
  const sheet = useRef<BottomSheetHandle>(null);
  useEffect(() => {
    if (isChoosingSource) sheet.current?.open();
    else sheet.current?.close();
  }, [isChoosingSource]);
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
              onPress={() => uploads.pickFrom(source)}
              accessibilityLabel={sourceLabel}
            />
            <Divider height={1} color={color.gallery} />
          </View>
        ))}
        <View style={styles.cancel}>
          <Row
            text={translate(cancelText)}
            onPress={uploads.closeSources}
            accessibilityLabel={cancelLabel}
          />
        </View>
      </View>
    </BottomSheet>
  );
}

type RowProps = Identified & { text: string; onPress: () => void };

function Row({ text, onPress, accessibilityLabel }: RowProps) {
  const idOf = partIds(accessibilityLabel);
  return (
    <Touchable onPress={onPress} style={styles.row} testID={idOf('_button')}>
      <Text style={styles.text} testID={idOf('_text')}>
        {text}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: scale(20) },
  row: { minHeight: scale(50), alignItems: 'center', justifyContent: 'center' },
  text: { ...font.medium, fontSize: scale(16), color: color.mineShaft },
  cancel: { marginTop: scale(12), borderRadius: scale(13), backgroundColor: color.concrete },
});
