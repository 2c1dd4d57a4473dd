/*
 * Lists the sources of a profile picture in a bottom sheet: camera, gallery, or back to the
 * default one. It holds no state: the parent opens it through `ref` and supplies what each press
 * does. No entry closes the sheet by itself, so closing after a choice is up to the handlers; the
 * last button calls `closeSheet`.
 */
import type { Ref } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { type TextKey, translate } from '../../../core/i18n/translate';
import { color } from '../../../core/theme/color';
import { font } from '../../../core/theme/fonts';
import { text } from '../../../core/theme/texts';
import { scale } from '../../../core/theme/windowDimensions';
import { Divider } from '../../../ui/basics/Divider';
import { BottomSheet, type BottomSheetHandle } from '../../../ui/bottomSheet/BottomSheet';
import { Touchable } from '../../../ui/buttons/Touchable';
import type { IconName } from '../../../ui/icon/glyphs';
import { Icon } from '../../../ui/icon/Icon';
import { DialogTitle } from '../../../ui/layer/Dialog';

/**
 * These names are a contract with `ProfilDetails`, which spreads what is left of the result of
 * `useAvatar` onto this sheet.
 */
type Props = {
  ref: Ref<BottomSheetHandle>;
  pickImgHandler: (source: 'camera' | 'gallery') => void;
  resetAvatar: () => void;
  closeSheet: () => void;
};

/** Where another picture comes from. It stays for a member who comes back without one. */
export const AvatarSheet = ({ ref, pickImgHandler, resetAvatar, closeSheet }: Props) => (
  <BottomSheet ref={ref} height={scale(330)}>
    <View style={styles.content}>
      <DialogTitle style={styles.title}>{translate('profil_details_image_title')}</DialogTitle>
      <Entry icon="camera" text="profil_details_camera" onPress={() => pickImgHandler('camera')} />
      <Entry
        icon="image-outline"
        text="profil_details_gallery"
        onPress={() => pickImgHandler('gallery')}
      />
      <Entry icon="account-circle-outline" text="profil_details_reset" onPress={resetAvatar} />
      <Touchable onPress={closeSheet} style={styles.cancel}>
        <Text style={styles.text}>{translate('cancel')}</Text>
      </Touchable>
    </View>
  </BottomSheet>
);

/**
 * `text` is a translation key here and hides the imported `text` styles inside `Entry`; the style
 * sheet below uses the import.
 */
type EntryProps = { icon: IconName; text: TextKey; onPress: () => void };

/**
 * Each entry draws the divider above itself, so a line parts the title from the first entry and
 * none follows the last.
 */
const Entry = ({ icon, text, onPress }: EntryProps) => (
  <>
    <Divider height={1} color={color.gallery} />
    <Touchable onPress={onPress} style={styles.entry}>
      <Icon name={icon} size={scale(24)} color={color.forestGreen} />
      <Text style={styles.text}>{translate(text)}</Text>
    </Touchable>
  </>
);

/**
 * The sheet is given a height of 330. Before scaling, three entries take 3 × 54 = 162, the cancel
 * button 50 + 8 = 58 and the title's padding 14, which is 234 without the title's text and the
 * dividers. Another entry needs at least 54 more, so check the height when adding one.
 */
const styles = StyleSheet.create({
  content: { paddingHorizontal: scale(20) },
  title: { paddingBottom: scale(14), ...text.title },
  entry: { flexDirection: 'row', alignItems: 'center', gap: scale(14), minHeight: scale(54) },
  text: { ...font.medium, fontSize: scale(16), color: color.mineShaft },
  cancel: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: scale(50),
    marginTop: scale(8),
    borderRadius: scale(13),
    backgroundColor: color.concrete,
  },
});
