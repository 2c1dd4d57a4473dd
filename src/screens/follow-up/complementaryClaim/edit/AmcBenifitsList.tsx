/*
 * Lets a member pick another beneficiary in a bottom sheet that the parent opens through a ref. A
 * tap only marks a record in local state; the parent hears of it when the choice is confirmed,
 * through save. Both answers end by closing the sheet, and closing clears the mark, so each
 * opening starts again from what isChosen says.
 */
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { translate } from '../../../../core/i18n/translate';
import { color } from '../../../../core/theme/color';
import { font } from '../../../../core/theme/fonts';
import { text } from '../../../../core/theme/texts';
import { scale, windowDimensions } from '../../../../core/theme/windowDimensions';
import { useStoredMember } from '../../../../shared/member/useStoredMember';
import { BenifitGroups } from '../../../../ui/beneficiaries/BenifitGroups';
import type { BenifitRecord } from '../../../../ui/beneficiaries/reorderBenifits';
import { BottomSheet, type BottomSheetHandle } from '../../../../ui/bottomSheet/BottomSheet';
import { DialogTitle } from '../../../../ui/layer/Dialog';
import { margin } from '../../../../ui/pages/margin';
import { TextButton } from '../../../../ui/popups/TextButton';

type Props = {
  /**
   * Receives the handle of the sheet inside, so the parent opens and closes it without keeping a
   * visible flag.
   */
  ref: Ref<BottomSheetHandle>;
  /** Whom the claim is for until another one is picked. */
  isChosen: (benifit: BenifitRecord) => boolean;
  /** "Confirmer" was pressed after a choice. */
  save: (benifit: BenifitRecord) => void;
  /** "Annuler" was pressed. */
  resetUpdate: () => void;
};

/** The sheet where a member says whom a claim is for. Nothing is chosen before he confirms. */
export function AmcBenifitsList({ ref, isChosen, save, resetUpdate }: Props) {
  const sheet = useRef<BottomSheetHandle>(null);
  // BottomSheet is a child and is rendered each time, so its ref is attached before this runs; the
  // non-null assertion relies on that. The empty list means that the handle is passed on once and
  // not renewed if it were replaced.
  useImperativeHandle(ref, () => sheet.current!, []);
  const { mainBenifit, conjoints, childs, avatar } = useStoredMember();
  // Null means that nothing was tapped since the sheet was last closed, and isChosen then decides
  // which record is marked. Once set, it is compared by identity, so the mark holds only as long
  // as the lists keep the same objects.
  const [picked, setPicked] = useState<BenifitRecord | null>(null);
  return (
    <BottomSheet
      ref={sheet}
      isHeld
      height={windowDimensions.height * 0.8}
      onClose={() => setPicked(null)}
      header={
        <DialogTitle style={styles.title}>{translate('amc_update_choose_benifit')}</DialogTitle>
      }
      footer={
        <View style={styles.foot}>
          <TextButton
            label={translate('cancel')}
            color={color.grey}
            labelStyle={styles.answer}
            onPress={() => {
              // The parent is told before the sheet closes. The mark needs no clearing here,
              // because onClose does it.
              resetUpdate();
              sheet.current?.close();
            }}
          />
          <TextButton
            label={translate('registration_confirm_datepicker')}
            color={color.forestGreen}
            labelStyle={styles.answer}
            onPress={() => {
              // Confirming without a tap just closes the sheet: save is not called, and the claim
              // keeps the beneficiary it had.
              if (picked) save(picked);
              sheet.current?.close();
            }}
          />
        </View>
      }
    >
      <View style={styles.body}>
        <BenifitGroups
          mainBenifit={mainBenifit}
          conjoints={conjoints}
          childs={childs}
          avatar={avatar}
          isSelected={(benifit) => (picked ? benifit === picked : isChosen(benifit))}
          select={setPicked}
        />
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  title: {
    marginHorizontal: margin,
    paddingVertical: scale(18),
    borderBottomWidth: 1,
    borderColor: color.alto,
    ...text.title,
  },
  body: { paddingHorizontal: margin, paddingVertical: scale(14) },
  foot: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: margin,
    paddingVertical: scale(16),
    borderTopWidth: 1,
    borderColor: color.alto,
  },
  answer: { ...font.semiBold, fontSize: scale(16) },
});
