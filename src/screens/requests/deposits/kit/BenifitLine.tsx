/*
 * Shows the chosen beneficiary on one line, for the second and third steps of a deposit. The
 * portrait is hidden from screen readers, and the name and the type beside it stay readable.
 */
import { StyleSheet, Text, View } from 'react-native';
import { text } from '../../../../core/theme/texts';
import { scale } from '../../../../core/theme/windowDimensions';
import { sliceName } from '../../../../ui/basics/shortNames';
import { BenifitPortrait } from '../../../../ui/beneficiaries/BenifitPortrait';
import type { BenifitRecord } from '../../../../ui/beneficiaries/reorderBenifits';
import { BenifitType } from '../../kit/BenifitType';
import type { DepositKind } from './DepositKind';

/**
 * `kind` and `step` serve only the test ids; what the member sees depends on `benifit` and
 * `photo`.
 */
type Props = {
  benifit: BenifitRecord;
  /** The member's photo, a base64 JPEG. */
  photo: string | null;
  kind: DepositKind;
  /**
   * Goes into the ids as it is: "third_step" with the id "amc_deposit" gives
   * "amc_deposit_third_step_benefit_name".
   */
  step: 'second_step' | 'third_step';
};

/** The chosen beneficiary, on the steps that follow. */
export const BenifitLine = ({ benifit, photo, kind, step }: Props) => (
  <View style={styles.line}>
    {/* Both deposits call it the same. */}
    <View aria-hidden testID={`amc_deposit_${step}_benefit_icon`}>
      <BenifitPortrait benifit={benifit} photo={photo} />
    </View>
    <View style={styles.texts}>
      <Text style={styles.name} testID={`${kind.id}_${step}_benefit_name`}>
        {sliceName(benifit.name, 22)}
      </Text>
      <BenifitType type={benifit.type} testID={`${kind.id}_${step}_benefit_type`} />
    </View>
  </View>
);

/**
 * The texts fill the width left by the portrait, which keeps a long name inside the line.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: scale(12) },
  texts: { flex: 1, alignItems: 'flex-start', gap: scale(6) },
  name: text.cardTitle,
});
