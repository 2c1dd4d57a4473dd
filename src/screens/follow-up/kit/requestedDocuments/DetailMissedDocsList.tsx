/*
 * Lays out a heading, a notice about sizes where one file has a limit, an upload card for each
 * slot and the button that sends everything. It keeps no state: picking and removing go to
 * `uploads`, sending goes to the caller. A card passes on its slot's index, which tells
 * `chooseSource` what the next files are for.
 */
import { type LayoutChangeEvent, StyleSheet, Text, View } from 'react-native';
import { i18n } from '../../../../core/i18n/i18n';
import { translate } from '../../../../core/i18n/translate';
import { color } from '../../../../core/theme/color';
import { text } from '../../../../core/theme/texts';
import { scale } from '../../../../core/theme/windowDimensions';
import type { Uploads } from '../../../../core/uploads/useUploads';
import { GreenButton } from '../../../../ui/buttons/GreenButton';
import { LHUploadFileCard } from '../../../../ui/documents/uploadCard/LHUploadFileCard';
import { Notice } from '../../../../ui/infoSheet/Notice';

type Props = {
  uploads: Uploads;
  /**
   * The button gets it only while `uploads.canSend` holds, so the caller needn't check for missing
   * documents again.
   */
  onSendDocsPress: () => void;
  /** A bubble at the first "Joindre", and the press on its "OK". */
  showInfo?: boolean;
  hideTooltip?: () => void;
  /**
   * Gets the place and size of the whole list within its parent, not those of a single card.
   */
  onLayout?: (event: LayoutChangeEvent) => void;
};

/** A card for each document that the insurer asks for. */
export function DetailMissedDocsList({ uploads, onSendDocsPress, onLayout, ...hint }: Props) {
  // `hint` is what remains of the props, `showInfo` and `hideTooltip`. Only the card at index 0
  // receives it: with two slots the second gets neither, so there is one bubble at most.
  return (
    <View style={styles.list} onLayout={onLayout}>
      <View style={styles.head}>
        <Text role="heading" style={styles.title}>
          {translate('dossier_missing_docs_bloc_title').toLocaleUpperCase(i18n.language)}
        </Text>
        <Text style={styles.subtitle}>{translate('dossier_missing_docs_bloc_subtitle')}</Text>
      </View>
      {uploads.limits.file !== undefined && (
        <Notice
          text={translate('dossier_missing_docs_max_size_info')}
          backgroundColor={color.yellowWith20Opacity}
        />
      )}
      {uploads.slots.map(({ motif, files }, index) => (
        <LHUploadFileCard
          // biome-ignore lint/suspicious/noArrayIndexKey: two documents may have the same label.
          key={index}
          isMissed
          label={motif}
          files={files}
          onAddButtonPress={() => uploads.chooseSource(index)}
          onCancelPress={uploads.askToRemove}
          {...(index === 0 && hint)}
        />
      ))}
      <GreenButton
        title={translate('forgot_password_send_button')}
        onPress={uploads.canSend ? onSendDocsPress : undefined}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: scale(16) },
  head: { gap: scale(6) },
  title: text.subheading,
  subtitle: text.detail,
});
