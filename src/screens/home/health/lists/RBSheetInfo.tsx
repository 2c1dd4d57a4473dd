/*
 * Shows a bottom sheet of actions for one folder, opened from outside through a ref and not
 * through a prop. The list calls open with a folder, which is stored and then shown by its number.
 * Each entry closes the sheet and hands that folder to the matching callback. One sheet can thus
 * serve a whole list.
 */
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { AnalyticsTags } from '../../../../core/analytics/AnalyticsTags';
import { fireTag } from '../../../../core/analytics/fireTag';
import { type TextKey, translate } from '../../../../core/i18n/translate';
import type { FolderView } from '../../../../core/navigation/ScreenInputs';
import { color } from '../../../../core/theme/color';
import { font } from '../../../../core/theme/fonts';
import { text } from '../../../../core/theme/texts';
import { scale, verticalScale } from '../../../../core/theme/windowDimensions';
import { isCancellable } from '../../../../shared/status/pecStatusHelpers';
import { Divider } from '../../../../ui/basics/Divider';
import { BottomSheet, type BottomSheetHandle } from '../../../../ui/bottomSheet/BottomSheet';
import { Touchable } from '../../../../ui/buttons/Touchable';
import type { IconName } from '../../../../ui/icon/glyphs';
import { Icon } from '../../../../ui/icon/Icon';
import { DialogTitle } from '../../../../ui/layer/Dialog';

/**
 * All that the list can do with the sheet. Closing is left to the entries and to the sheet itself.
 */
export type RBSheetInfoHandle<Folder> = { open: (folder: Folder) => void };

type Props<Folder> = {
  /** The list opens the sheet with it for any of its folders. */
  ref: Ref<RBSheetInfoHandle<Folder>>;
  /**
   * The number says which view to start with: the entry for more details passes 1, the one for
   * documents 2.
   */
  showFolderDetails: (folder: Folder, view: FolderView) => void;
  /** Only prior approvals can be cancelled. */
  cancelPec?: (folder: Folder) => void;
};

/** What a member can do with one of the folders of a list. */
export function RBSheetInfo<Folder extends { numeroDeclaration: string; statut?: string | null }>({
  ref,
  showFolderDetails,
  cancelPec,
}: Props<Folder>) {
  // Undefined until the first open. It is kept after closing, so the number does not vanish while
  // the sheet slides away.
  const [folder, setFolder] = useState<Folder>();
  const sheet = useRef<BottomSheetHandle>(null);
  // Without a list of dependencies the handle is made anew on every render. That does no harm, as
  // open uses only the state setter and a ref, which stay the same.
  useImperativeHandle(ref, () => ({
    open(chosen) {
      // Stored on each opening, so the sheet shows the folder chosen last and not the one before.
      setFolder(chosen);
      sheet.current?.open();
    },
  }));
  // Needs both a callback and a status that allows it, so lists that pass no cancelPec never offer
  // the entry. As a constant it also tells TypeScript that cancelPec is defined wherever mayCancel
  // is true.
  const mayCancel = cancelPec !== undefined && isCancellable(folder?.statut);

  /** Closes the sheet, then does what its entry says. */
  const choose = (action: (folder: Folder) => void) => () => {
    sheet.current?.close();
    // Before the first opening there is no folder, and then nothing is called.
    if (folder) action(folder);
  };

  // The height follows the number of entries: 330 leaves room for the third one, whose row is at
  // least 52 high, and 280 suits two. Another entry needs another height.
  return (
    <BottomSheet ref={sheet} height={verticalScale(mayCancel ? 330 : 280)} openDuration={250}>
      <View style={styles.content}>
        <View style={styles.reference}>
          <DialogTitle style={styles.label}>{translate('pec_rbsheet_referance')}</DialogTitle>
          <Text style={styles.number}>{folder?.numeroDeclaration}</Text>
        </View>
        <Divider height={1} color={color.alto} />
        <Entry
          icon="clipboard-pulse-outline"
          text="pec_rbsheet_see_more"
          onPress={choose((chosen) => {
            // Only this entry is counted here; the documents open without a tag.
            fireTag(AnalyticsTags.benefitDetail);
            showFolderDetails(chosen, 1);
          })}
        />
        <Entry
          icon="file-document-outline"
          text="pec_rbsheet_see_documents"
          onPress={choose((chosen) => showFolderDetails(chosen, 2))}
        />
        {mayCancel && (
          <Entry
            icon="trash-can-outline"
            text="pec_rbsheet_cancel_pec"
            onPress={choose(cancelPec)}
          />
        )}
      </View>
    </BottomSheet>
  );
}

type EntryProps = { icon: IconName; text: TextKey; onPress: () => void };

const Entry = ({ icon, text, onPress }: EntryProps) => (
  <Touchable onPress={onPress} style={styles.entry}>
    <Icon name={icon} size={scale(24)} color={color.forestGreen} />
    <Text style={styles.text}>{translate(text)}</Text>
  </Touchable>
);

/**
 * The minimum height keeps an entry easy to hit, and lets it grow when its text wraps.
 */
const styles = StyleSheet.create({
  content: { paddingHorizontal: scale(20) },
  reference: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: scale(12),
    paddingVertical: scale(14),
  },
  label: {
    ...font.semiBold,
    fontSize: scale(13),
    textTransform: 'uppercase',
    color: color.grey,
  },
  number: text.heading,
  entry: { flexDirection: 'row', alignItems: 'center', gap: scale(14), minHeight: scale(52) },
  text: { flex: 1, ...font.medium, fontSize: scale(16), color: color.mineShaft },
});
