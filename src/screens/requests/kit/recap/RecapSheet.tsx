/*
 * Shows a request for confirmation in a bottom sheet: the person it is for in the header, rows of
 * values and the files in the body, and two buttons in the footer. The owner opens the sheet
 * through `ref`, which is handed the handle of the inner `BottomSheet`. Both buttons go through
 * `closing`, so either one closes the sheet before the owner's callback runs. Nothing is sent from
 * here; that is up to `send`.
 */
import { type ReactNode, type Ref, useImperativeHandle, useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { type TextKey, translate } from '../../../../core/i18n/translate';
import { color } from '../../../../core/theme/color';
import { disc } from '../../../../core/theme/disc';
import { font } from '../../../../core/theme/fonts';
import { text } from '../../../../core/theme/texts';
import { scale, windowDimensions } from '../../../../core/theme/windowDimensions';
import { sliceName } from '../../../../ui/basics/shortNames';
import { BenifitPortrait } from '../../../../ui/beneficiaries/BenifitPortrait';
import type { BenifitRecord } from '../../../../ui/beneficiaries/reorderBenifits';
import { BottomSheet, type BottomSheetHandle } from '../../../../ui/bottomSheet/BottomSheet';
import { Icon } from '../../../../ui/icon/Icon';
import { DialogTitle } from '../../../../ui/layer/Dialog';
import { margin } from '../../../../ui/pages/margin';
import { partIds } from '../../../../ui/partIds';
import { TextButton } from '../../../../ui/popups/TextButton';
import { BenifitType } from '../BenifitType';
import { RecapRows, type RecapRowsProps } from './RecapRows';

type Props = {
  testID?: string;
  /**
   * Gives the owner the same handle this component uses to close the sheet.
   */
  ref: Ref<BottomSheetHandle>;
  benifit: BenifitRecord;
  /** The member's photo, a base64 JPEG. */
  photo: string | null;
  /** Stands over the rows. */
  info: TextKey;
  rows: RecapRowsProps['rows'];
  /** "Retour" was pressed. The sheet closes by itself, here and after `send`. */
  close?: () => void;
  /** "Confirmer" was pressed. */
  send: () => void;
  /**
   * Only for the two buttons. The ids of the other parts are built from `testID` with a suffix.
   */
  testIDs?: { back?: string; send?: string };
  /** `FileNames` of each document. */
  children: ReactNode;
};

/** Shows the member what is about to be sent. */
export function RecapSheet({ ref, benifit, testIDs, ...props }: Props) {
  // A ref of its own is needed because `closing` must reach the sheet, while the owner's `ref` may
  // be a function and cannot be read back.
  const sheet = useRef<BottomSheetHandle>(null);
  // React attaches the refs of children before it runs this, so `sheet.current` is already set at
  // mount. The empty list means the handle is passed on once and not at each render.
  useImperativeHandle(ref, () => sheet.current!, []);
  const idOf = partIds(props.testID);
  // Builds a press handler, it does not close anything when called during render. The callback
  // gets no press event. With `close` left out, "Retour" still closes the sheet and then does
  // nothing more.
  const closing = (act?: () => void) => () => {
    // Comes first, so the sheet has been told to close before `send` can move to another screen or
    // open something. The end of the closing is not awaited.
    sheet.current?.close();
    act?.();
  };
  // The height is nine tenths of the window's: 720 for a window of 800. The portrait and its badge
  // are hidden from screen readers, which get the name and type as text. The first column is 55%
  // wide here, in place of the 60% that `RecapRows` would take.
  return (
    <BottomSheet
      ref={sheet}
      height={windowDimensions.height * 0.9}
      header={
        <View style={styles.head}>
          <DialogTitle style={styles.title} testID={idOf('_title')}>
            {translate('create-amc-third-recap-title')}
          </DialogTitle>
          <View aria-hidden testID={idOf('_benefit_icon')}>
            <BenifitPortrait benifit={benifit} photo={props.photo} size={scale(64)} />
            <View style={styles.badge}>
              <Icon name="check-bold" size={scale(12)} color={color.white} />
            </View>
          </View>
          <Text style={styles.name} testID={idOf('_benefit_name')}>
            {sliceName(benifit.name, 22)}
          </Text>
          <BenifitType type={benifit.type} style={styles.type} testID={idOf('_benefit_type')} />
        </View>
      }
      footer={
        <View style={styles.foot}>
          <TextButton
            label={translate('back')}
            color={color.emperor}
            labelStyle={styles.button}
            onPress={closing(props.close)}
            testID={testIDs?.back}
          />
          <TextButton
            label={translate('alert_confirm')}
            color={color.forestGreen}
            labelStyle={styles.button}
            onPress={closing(props.send)}
            testID={testIDs?.send}
          />
        </View>
      }
    >
      <View style={styles.body}>
        <Text style={styles.info} testID={idOf('_text_info')}>
          {translate(props.info)}
        </Text>
        <View style={styles.rows}>
          <RecapRows rows={props.rows} startWidth="55%" />
        </View>
        <View style={styles.files}>{props.children}</View>
      </View>
    </BottomSheet>
  );
}

/**
 * The badge is placed against the view around the portrait and sticks out past its end edge by
 * `scale(4)`. Where a text style is spread before another entry, as in `info`, the later
 * `lineHeight` wins over one from the spread.
 */
const styles = StyleSheet.create({
  head: {
    alignItems: 'center',
    gap: scale(8),
    paddingHorizontal: margin,
    paddingBottom: scale(14),
    borderBottomWidth: 1,
    borderColor: color.alto,
  },
  title: {
    alignSelf: 'stretch',
    marginBottom: scale(6),
    paddingVertical: scale(12),
    borderBottomWidth: 1,
    borderColor: color.alto,
    ...text.title,
  },
  badge: { ...disc(22, color.forestGreen), position: 'absolute', top: 0, end: -scale(4) },
  name: text.cardTitle,
  type: { alignSelf: 'stretch' },
  body: { paddingHorizontal: margin },
  info: {
    paddingVertical: scale(14),
    borderBottomWidth: 1,
    borderColor: color.gallery,
    ...text.detail,
    lineHeight: scale(20),
  },
  rows: { paddingVertical: scale(14) },
  files: {
    gap: scale(14),
    paddingVertical: scale(14),
    borderTopWidth: 1,
    borderColor: color.gallery,
  },
  foot: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    padding: scale(20),
    borderTopWidth: 1,
    borderColor: color.gallery,
  },
  button: { ...font.bold, fontSize: scale(16) },
});
