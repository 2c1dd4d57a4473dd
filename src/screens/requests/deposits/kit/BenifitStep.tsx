/*
 * Shows an instruction above a framed list in which the member taps the beneficiary of the
 * deposit. The people come from `deposit.member` and the current pick from the journey's form, and
 * a tap goes to `choice.selectBenifit`, so the step keeps no state of its own. It has no button to
 * go on: the sheet that confirms the pick is laid over it by `DepositFrame`.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { translate } from '../../../../core/i18n/translate';
import { color } from '../../../../core/theme/color';
import { text } from '../../../../core/theme/texts';
import { scale } from '../../../../core/theme/windowDimensions';
import { BenifitGroups } from '../../../../ui/beneficiaries/BenifitGroups';
import { margin } from '../../../../ui/pages/margin';
import type { DepositKind } from './DepositKind';
import type { Deposit } from './useDeposit';

type Props = { deposit: Deposit; kind: DepositKind };

/** Whom the care was for. */
export function BenifitStep({ deposit, kind }: Props) {
  // A row is marked by identity: it must be the very object held in `form.selectedBenifit`, and an
  // equal copy would stay unmarked.
  const { member, journey, choice } = deposit;
  // Added to the page's own space: an inset of 34 gives 34 + scale(20), an inset of 0 just
  // scale(20).
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.page, { paddingBottom: bottom + scale(20) }]}>
      <Text style={styles.instruction} testID={`${kind.id}_first_step_description`}>
        {translate(kind.benifit.instruction)}
      </Text>
      <View style={styles.box}>
        <Text role="heading" style={styles.title} testID={`${kind.id}_first_step_benifits_list`}>
          {translate(kind.benifit.list)}
        </Text>
        <ScrollView persistentScrollbar contentContainerStyle={styles.list}>
          <BenifitGroups
            mainBenifit={member.mainBenifit}
            conjoints={member.conjoints}
            childs={member.childs}
            avatar={member.avatar}
            mainTitle="create-amc-first-step-principal-benifit"
            noDate
            isSelected={(benifit) => benifit === journey.form.selectedBenifit}
            select={choice.selectBenifit}
          />
        </ScrollView>
      </View>
    </View>
  );
}

/**
 * `flexShrink` lets a long list squeeze the box into the room that is left and scroll inside it,
 * while a short one keeps its own height.
 */
const styles = StyleSheet.create({
  page: { flex: 1, gap: scale(20), paddingTop: scale(28), paddingHorizontal: margin },
  instruction: {
    // Clear of the head's corner.
    marginEnd: scale(24),
    ...text.label,
    lineHeight: scale(21),
  },
  box: {
    flexShrink: 1,
    borderWidth: 1,
    borderColor: color.alto,
    borderRadius: scale(13),
    overflow: 'hidden',
  },
  title: {
    padding: scale(14),
    borderBottomWidth: 1,
    borderColor: color.gallery,
    ...text.heading,
  },
  list: { padding: scale(14) },
});
