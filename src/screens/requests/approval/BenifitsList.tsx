/*
 * Lists the member's family so that one person can be picked for the request. It keeps no choice
 * of its own: a tap goes up through selectBenifit, and the new selectedBenifit comes back to mark
 * the row.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { translate } from '../../../core/i18n/translate';
import { color } from '../../../core/theme/color';
import { font } from '../../../core/theme/fonts';
import { text } from '../../../core/theme/texts';
import { scale } from '../../../core/theme/windowDimensions';
import { BenifitGroups } from '../../../ui/beneficiaries/BenifitGroups';
import type { BenifitRecord, ReorderedBenifits } from '../../../ui/beneficiaries/reorderBenifits';
import { margin } from '../../../ui/pages/margin';
import { cards } from './cards';

/**
 * With family null the headings and the card are still drawn, and BenifitGroups gets undefined for
 * the people and the photo.
 */
type Props = {
  /** With the member's photo; null while nothing can be asked for. */
  family: (ReorderedBenifits & { avatar: string | null }) | null;
  /**
   * Compared by identity with the rows, so it has to be one of the very objects in family; a copy
   * with equal fields would leave no row marked.
   */
  selectedBenifit: BenifitRecord | null;
  selectBenifit: (benifit: BenifitRecord) => void;
};

/** For whom the prior approval is. */
export function BenifitsList({ family, selectedBenifit, selectBenifit }: Props) {
  // Added to the fixed space below the list: an inset of 34 gives 34 plus scale(20), which keeps
  // the last row clear of the system's bar.
  const { bottom } = useSafeAreaInsets();
  return (
    <ScrollView contentContainerStyle={[styles.page, { paddingBottom: bottom + scale(20) }]}>
      <View>
        <Text style={styles.caption}>{translate('create_pec_choose')}</Text>
        <Text style={styles.title}>{translate('create_pec_benifit')}</Text>
      </View>
      <View style={cards.card}>
        <Text role="heading" style={styles.cardTitle}>
          {translate('create_pec_benifits_list')}
        </Text>
        <BenifitGroups
          mainBenifit={family?.mainBenifit}
          conjoints={family?.conjoints}
          childs={family?.childs}
          avatar={family?.avatar}
          isSelected={(benifit) => benifit === selectedBenifit}
          select={selectBenifit}
        />
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { gap: scale(16), paddingTop: scale(24), paddingHorizontal: margin },
  caption: text.label,
  title: { ...font.extraBold, fontSize: scale(24), color: color.mineShaft },
  cardTitle: { marginBottom: scale(4), ...text.heading },
});
