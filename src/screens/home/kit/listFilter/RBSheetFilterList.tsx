/*
 * Builds a bottom sheet with two tabs, one for periods and one for beneficiaries. The tab bar in
 * the header sets the local `tab`, which decides the list that is mounted in the body. Choices go
 * straight to the callbacks in the props: the sheet neither stores them nor closes itself.
 */
import { type Ref, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { translate } from '../../../../core/i18n/translate';
import { color } from '../../../../core/theme/color';
import { font } from '../../../../core/theme/fonts';
import { scale, verticalScale } from '../../../../core/theme/windowDimensions';
import { BottomSheet, type BottomSheetHandle } from '../../../../ui/bottomSheet/BottomSheet';
import { DialogTitle } from '../../../../ui/layer/Dialog';
import { partIds } from '../../../../ui/partIds';
import { BeneficiaryList, type BeneficiaryListProps } from './BeneficiaryList';
import { DateList, type DateListProps } from './DateList';
import { FilterType } from './FilterType';

type Props = DateListProps &
  BeneficiaryListProps & {
    /** Receives the handle: the list opens the sheet, and closes it after a choice. */
    refRBSheet: Ref<BottomSheetHandle>;
  };

/** Narrows a list of the member's files to one period and one beneficiary. */
export function RBSheetFilterList({ refRBSheet, accessibilityLabel, ...props }: Props) {
  // Splits the props between the two lists. The dates get the period and its callback, and the
  // rest goes on to `BeneficiaryList` as it is.
  const { selectedPeriod, onPeriodSelected, ...beneficiaries } = props;
  // Index 0 has to stay the first title in `FilterType`: the body shows the periods for 0 and the
  // beneficiaries for any other number.
  const [tab, setTab] = useState(0);
  return (
    <BottomSheet
      ref={refRBSheet}
      height={verticalScale(400)}
      openDuration={250}
      cornerRadius={scale(12)}
      header={
        <View style={styles.header}>
          <DialogTitle style={styles.title}>{translate('pec_filter_title')}</DialogTitle>
          <FilterType tab={tab} onChange={setTab} testID={partIds(accessibilityLabel)('_type')} />
        </View>
      }
    >
      <View style={styles.choices}>
        {tab === 0 ? (
          <DateList
            selectedPeriod={selectedPeriod}
            onPeriodSelected={onPeriodSelected}
            accessibilityLabel={accessibilityLabel}
          />
        ) : (
          <BeneficiaryList {...beneficiaries} accessibilityLabel={accessibilityLabel} />
        )}
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({
  header: { paddingHorizontal: scale(16) },
  title: {
    paddingTop: verticalScale(16),
    ...font.semiBold,
    fontSize: verticalScale(18),
    color: color.greyishBrown,
  },
  choices: { paddingHorizontal: scale(16), paddingTop: verticalScale(8) },
});
