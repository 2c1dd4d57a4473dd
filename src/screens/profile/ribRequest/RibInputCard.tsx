/*
 * Frames the number field with its heading, a label and an info button that opens a sheet of
 * explanation. The props go on to RibInput untouched, so the number, its error and its callbacks
 * stay with the caller. The one thing kept here is the handle of the sheet.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { translate } from '../../../core/i18n/translate';
import { color } from '../../../core/theme/color';
import { text } from '../../../core/theme/texts';
import { scale } from '../../../core/theme/windowDimensions';
import { Divider } from '../../../ui/basics/Divider';
import type { BottomSheetHandle } from '../../../ui/bottomSheet/BottomSheet';
import { InfoButton } from '../../../ui/infoSheet/InfoButton';
import { InfoSheet } from '../../../ui/infoSheet/InfoSheet';
import { StyledText } from '../../../ui/styledText/StyledText';
import { ProfileCard } from '../kit/ProfileCard';
import { Explained } from '../kit/rib/Explained';
import { RibInput, type RibInputProps } from './RibInput';

/** Where the member types the number of his new account. */
export function RibInputCard(props: RibInputProps) {
  // The sheet is opened through this handle and not through state, so a press causes no new render
  // of the card. It is null until InfoSheet has mounted, hence the optional call in onPress.
  const sheet = useRef<BottomSheetHandle>(null);
  return (
    <View style={styles.part}>
      <Explained title="update-rib-page-title" text="update-rib-input-info" />
      <ProfileCard>
        <View style={styles.head}>
          <StyledText
            text={translate('update-rib-form-rib-label')}
            tagStyles={{ star: styles.star }}
            style={styles.label}
          />
          <InfoButton
            onPress={() => sheet.current?.open()}
            about={translate('update-rib-input-rbsheet-title')}
          />
        </View>
        <Divider height={1} color={color.gallery} />
        <RibInput {...props} />
      </ProfileCard>
      <InfoSheet
        ref={sheet}
        title="update-rib-input-rbsheet-title"
        texts={[['text', 'update-rib-input-rbsheet-content']]}
        height={scale(320)}
      />
    </View>
  );
}

/**
 * The star style is handed over under the tag name "star", so that name has to match the tag in
 * the translated label.
 */
const styles = StyleSheet.create({
  part: { gap: scale(14) },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  label: text.entry,
  star: { color: color.red },
});
