/*
 * Shows the chosen beneficiary on one line: the portrait, then the name above the type. The
 * portrait is hidden from screen readers, while the name and the type stay readable.
 */
import { StyleSheet, Text, View } from 'react-native';
import { color } from '../../../core/theme/color';
import { font } from '../../../core/theme/fonts';
import { scale } from '../../../core/theme/windowDimensions';
import { sliceName } from '../../../ui/basics/shortNames';
import { BenifitPortrait } from '../../../ui/beneficiaries/BenifitPortrait';
import type { BenifitRecord } from '../../../ui/beneficiaries/reorderBenifits';
import { type Identified, partIds } from '../../../ui/partIds';
import { BenifitType } from '../journey/BenifitType';

type Props = Identified & {
  benifit: BenifitRecord;
  /** The member's photo, a base64 JPEG. */
  photo: string | null;
};

/** The chosen beneficiary, on the steps that follow. */
export function BenifitLine({ benifit, photo, accessibilityLabel }: Props) {
  // The three parts take their test ids from this one label, so a page has to pass a label of its
  // own to keep them apart from those of another step.
  const idOf = partIds(accessibilityLabel);
  return (
    <View style={styles.line}>
      <View aria-hidden testID={idOf('_benefit_icon')}>
        <BenifitPortrait benifit={benifit} photo={photo} />
      </View>
      <View style={styles.texts}>
        <Text style={styles.name} testID={idOf('_benefit_name')}>
          {sliceName(benifit.name, 22)}
        </Text>
        <BenifitType type={benifit.type} testID={idOf('_benefit_type')} />
      </View>
    </View>
  );
}

/**
 * `flex: 1` gives the texts the width that the portrait leaves, so a long name stays inside the
 * line. `flex-start` keeps the name and the type at the start of that space.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: scale(12) },
  texts: { flex: 1, alignItems: 'flex-start', gap: scale(6) },
  name: { ...font.bold, fontSize: scale(17), color: color.mineShaft },
});
