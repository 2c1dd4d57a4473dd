/*
 * Draws a radio group of cards from which one beneficiary, or all of them, is picked as a filter.
 * It holds no state: the selection comes in as `filterSelection`, and a press goes through
 * `choose` to the two callbacks. The mark moves only when the parent passes the new selection
 * back. The people come already grouped, and `card` draws each of them.
 */
import { StyleSheet, Text, View } from 'react-native';
import { type TextKey, translate } from '../../core/i18n/translate';
import { color } from '../../core/theme/color';
import { font } from '../../core/theme/fonts';
import { verticalScale } from '../../core/theme/windowDimensions';
import { LHBenifitCard } from '../beneficiaries/LHBenifitCard';
import type { BenifitRecord, ReorderedBenifits } from '../beneficiaries/reorderBenifits';
import { type Identified, partIds } from '../partIds';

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
  // The defaults let a group be left out: an empty one draws neither its heading nor cards.
  const { mainBenifit, conjoints = [], childs = [], avatar, accessibilityLabel } = props;

  // Number and name are reported together, so that the parent's two values stay in step; the card
  // for all gives 0 and null.
  function choose(selection: string | 0, name: string | null) {
    props.onFilterSelected(selection);
    props.setBeneficiaryName(name);
  }

  // Only the main beneficiary gets a photo. The lists call this through an arrow function, since
  // `map` would otherwise hand over the index as `photo`.
  const card = (benifit: BenifitRecord, photo?: string | null) => (
    <LHBenifitCard
      key={benifit.beneficiaryNumber}
      benifit={benifit}
      isTouchable
      isSeleted={props.filterSelection === benifit.beneficiaryNumber}
      select={() => choose(benifit.beneficiaryNumber, benifit.completName)}
      avatar={photo}
    />
  );

  return (
    <View role="radiogroup">
      <Heading title="pec_beneficiary_filter_all" />
      <LHBenifitCard
        isSeleted={props.filterSelection === 0}
        select={() => choose(0, null)}
        accessibilityLabel={partIds(accessibilityLabel)('_all')}
      />
      <Heading title="create_pec_benifits_Principal_type" />
      {mainBenifit && card(mainBenifit, avatar)}
      {conjoints.length > 0 && <Heading title="create_pec_benifits_conjoint_type" isApart />}
      {conjoints.map((benifit) => card(benifit))}
      {childs.length > 0 && <Heading title="create_pec_benifits_childs_type" isApart />}
      {childs.map((benifit) => card(benifit))}
    </View>
  );
}

const Heading = ({ title, isApart = false }: { title: TextKey; isApart?: boolean }) => (
  <Text role="heading" style={[styles.heading, isApart && styles.apart]}>
    {translate(title)}
  </Text>
);

const styles = StyleSheet.create({
  heading: {
    marginBottom: verticalScale(4),
    ...font.bold,
    fontSize: verticalScale(8),
    color: color.grey,
  },
  apart: { marginTop: verticalScale(8) },
});
