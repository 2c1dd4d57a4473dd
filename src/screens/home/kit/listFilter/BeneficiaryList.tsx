/*
 * Lists a member's beneficiaries as a filter, with a card for all of them besides the groups. The
 * selection belongs to the parent: a press reports the number and then the name, and the marked
 * card changes only when a new `filterSelection` comes back.
 */
import { StyleSheet } from 'react-native';
import { color } from '../../../../core/theme/color';
import { font } from '../../../../core/theme/fonts';
import { verticalScale } from '../../../../core/theme/windowDimensions';
import { BenifitGroups } from '../../../../ui/beneficiaries/BenifitGroups';
import { BenifitHeading } from '../../../../ui/beneficiaries/BenifitHeading';
import { LHBenifitCard } from '../../../../ui/beneficiaries/LHBenifitCard';
import type { ReorderedBenifits } from '../../../../ui/beneficiaries/reorderBenifits';
import { type Identified, partIds } from '../../../../ui/partIds';

export type BeneficiaryListProps = Partial<ReorderedBenifits> &
  Identified & {
    /** The number of a beneficiary, or 0 for all. */
    filterSelection: string | 0;
    /** Also called for the choice that is selected already. */
    onFilterSelected: (selection: string | 0) => void;
    /** Runs after `onFilterSelected`; null for all. */
    setBeneficiaryName: (name: string | null) => void;
    /** The member's photo, a base64 JPEG. */
    avatar?: string | null;
  };

export function BeneficiaryList(props: BeneficiaryListProps) {
  // What is used here is taken out, and the rest, such as the groups and the photo, goes on to
  // `BenifitGroups`. The label is kept back because it serves to build the id of the card for all.
  const { filterSelection, onFilterSelected, setBeneficiaryName, accessibilityLabel, ...family } =
    props;

  // Number and name have to describe the same choice, so both go through here: a beneficiary's own
  // pair, or 0 with null for all. As 0 is a number and the others are strings, the strict
  // comparison marks no beneficiary while all are selected.
  function choose(selection: string | 0, name: string | null) {
    onFilterSelected(selection);
    setBeneficiaryName(name);
  }

  return (
    <BenifitGroups
      {...family}
      isSelected={({ beneficiaryNumber }) => beneficiaryNumber === filterSelection}
      select={({ beneficiaryNumber, completName }) => choose(beneficiaryNumber, completName)}
      headingStyle={styles.heading}
    >
      <BenifitHeading title="pec_beneficiary_filter_all" style={styles.heading} />
      <LHBenifitCard
        isSeleted={filterSelection === 0}
        select={() => choose(0, null)}
        accessibilityLabel={partIds(accessibilityLabel)('_all')}
      />
    </BenifitGroups>
  );
}

/**
 * Shared by the heading above the card for all and those that `BenifitGroups` draws, so that they
 * look alike.
 */
const styles = StyleSheet.create({
  heading: {
    marginBottom: verticalScale(4),
    ...font.bold,
    fontSize: verticalScale(11),
    color: color.grey,
  },
});
