/*
 * Shows the chosen beneficiary in a bottom sheet, with portrait, name, type and a question, above
 * a button that confirms the choice. The caller opens the sheet through the ref, while the button
 * closes it from within, so both work on the same handle. The sheet stays mounted with no one
 * chosen and is then empty but for its button. What confirming leads to is left to
 * onPressContinue.
 */
import { type Ref, useImperativeHandle, useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { type TextKey, translate } from '../../../core/i18n/translate';
import { color } from '../../../core/theme/color';
import { text } from '../../../core/theme/texts';
import { scale } from '../../../core/theme/windowDimensions';
import { BenifitPortrait } from '../../../ui/beneficiaries/BenifitPortrait';
import type { BenifitRecord } from '../../../ui/beneficiaries/reorderBenifits';
import { BottomSheet, type BottomSheetHandle } from '../../../ui/bottomSheet/BottomSheet';
import { Button } from '../../../ui/buttons/Button';
import { DialogTitle } from '../../../ui/layer/Dialog';
import { margin } from '../../../ui/pages/margin';
import { partIds } from '../../../ui/partIds';
import { StyledText } from '../../../ui/styledText/StyledText';
import { BenifitType } from './BenifitType';

type Props = {
  /**
   * The start of the ids: idOf adds an ending for each part, such as "_name" or "_button".
   */
  testID?: string;
  /** `sheet` of `useBenifitChoice`. */
  ref: Ref<BottomSheetHandle>;
  /**
   * Goes to the sheet as it is, so the caller scales it first, as quoteDeposit does with
   * scale(400).
   */
  height: number;
  /**
   * While null, only the content is left out: the sheet itself must stay for its handle to exist.
   */
  selectedBenifit: BenifitRecord | null;
  /** The member's photo, a base64 JPEG. */
  avatar: string | null;
  /** Shows the birth date. */
  hasBirth?: boolean;
  /** Asks for the confirmation; the whole name is its placeholder. */
  info: TextKey;
  /**
   * A key, translated here without values, unlike info, which takes the whole name.
   */
  button: TextKey;
  /** The sheet closes by itself. */
  onPressContinue: () => void;
};

/** Asks whether the chosen beneficiary is the right one. */
export function BenifitSheet({ ref, height, selectedBenifit, ...props }: Props) {
  // A ref of its own, because the button needs the handle whatever kind of ref the caller passed.
  const sheet = useRef<BottomSheetHandle>(null);
  // Hands the inner handle on to the caller. Refs of children are set before this runs, so current
  // is filled by then, provided that BottomSheet is rendered from the first time on. The empty
  // list means that a sheet mounted later, or mounted anew, would not reach the caller.
  useImperativeHandle(ref, () => sheet.current!, []);
  // Made from testID alone, so two of these sheets need different ones to be told apart.
  const idOf = partIds(props.testID);
  return (
    <BottomSheet
      ref={sheet}
      height={height}
      footer={
        <View style={styles.foot}>
          <Button
            title={translate(props.button)}
            titleColor={color.white}
            backgroundColor={color.forestGreen}
            borderColor={color.forestGreen}
            onPress={() => {
              // Closing comes first, so the sheet is already told to go when the caller moves on.
              sheet.current?.close();
              props.onPressContinue();
            }}
            accessibilityLabel={idOf('_button')}
          />
        </View>
      }
    >
      {selectedBenifit && (
        <View style={styles.content}>
          <View aria-hidden testID={idOf('_icon')}>
            <BenifitPortrait benifit={selectedBenifit} photo={props.avatar} size={scale(80)} />
          </View>
          <DialogTitle style={styles.name} testID={idOf('_name')}>
            {selectedBenifit.completName}
          </DialogTitle>
          {props.hasBirth && (
            <Text style={styles.birth} testID={idOf('_birth')}>
              {translate('create_pec_select_benifit_birth', selectedBenifit.birth)}
            </Text>
          )}
          <BenifitType type={selectedBenifit.type} testID={idOf('_type')} />
          <StyledText
            text={translate(props.info, selectedBenifit.completName)}
            style={styles.info}
            testID={idOf('_text_info')}
          />
        </View>
      )}
    </BottomSheet>
  );
}

/**
 * The info grows into the height that is left, which keeps its upper border right below the type.
 * Its lineHeight stands after the spread of text.paragraph, as the later value wins.
 */
const styles = StyleSheet.create({
  content: {
    flex: 1,
    alignItems: 'center',
    gap: scale(8),
    paddingHorizontal: margin,
    paddingVertical: scale(8),
  },
  name: {
    textAlign: 'center',
    ...text.pageTitle,
  },
  birth: text.detail,
  info: {
    flexGrow: 1,
    alignSelf: 'stretch',
    marginTop: scale(8),
    paddingTop: scale(16),
    borderTopWidth: 1,
    borderColor: color.gallery,
    textAlign: 'center',
    ...text.paragraph,
    lineHeight: scale(21),
  },
  foot: { alignItems: 'center', paddingTop: scale(8), paddingBottom: scale(16) },
});
