/*
 * Lists the services of a claim with their engaged and reimbursed sums, and ends the same card
 * with the totals. Services and totals both go through `Line`, which puts a label and an amount at
 * the two ends of a row. The totals are figures that the claim itself carries: they are not added
 * up from the services above them.
 */
import { StyleSheet, Text, View } from 'react-native';
import { exactDirhamsIfKnown } from '../../../core/i18n/money';
import { type TextKey, translate } from '../../../core/i18n/translate';
import type { DossierMaladieDetail } from '../../../core/server/records/claims';
import { color } from '../../../core/theme/color';
import { font } from '../../../core/theme/fonts';
import { text } from '../../../core/theme/texts';
import { scale } from '../../../core/theme/windowDimensions';
import { FolderCard } from '../kit/cards/FolderCard';
import { Rule } from '../kit/cards/Rule';
import { SectionTitle } from '../kit/cards/SectionTitle';

/** What the insurer granted of each service, and in all. */
export const DetailList = ({ detail }: { detail: DossierMaladieDetail }) => (
  <>
    <SectionTitle text={translate('dossier_detail_service_details')} />
    <FolderCard>
      {detail.detailDossiers?.map(({ nomPrestation, fraisEngage, decompte }, position) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the same care may come twice
        <View key={position} style={styles.part}>
          <Text role="heading" style={styles.name}>
            {nomPrestation}
          </Text>
          <Line title="dossier_detail_engaged_fees" sum={fraisEngage} />
          {decompte != null && <Line title="dossier_detail_reimbursed_fees" sum={decompte} />}
          <Rule />
        </View>
      ))}
      <Totals {...detail.dossierMaladie} />
    </FolderCard>
  </>
);

/**
 * Treats `decompte` as the services do: null or undefined leaves the line out, while 0 is a sum
 * like others. With `frais` 300 and `decompte` 0 there are two lines, with `decompte` null only
 * the first.
 */
const Totals = ({ frais, decompte }: DossierMaladieDetail['dossierMaladie']) => (
  <View style={styles.part}>
    <Line title="dossier_detail_engaged_fees_total" sum={frais} isBold />
    {decompte != null && (
      <Line title="dossier_detail_reimbursed_fees_total" sum={decompte} isBold />
    )}
  </View>
);

type LineProps = { title: TextKey; sum?: number | null; isBold?: boolean };

/**
 * The engaged fees are drawn even when `sum` is missing, and `exactDirhamsIfKnown` decides what
 * they read. `bold` comes last in both style lists, so that its font and colour win.
 */
const Line = ({ title, sum, isBold }: LineProps) => (
  <View style={styles.line}>
    <Text style={[styles.title, isBold && styles.bold]}>{translate(title)}</Text>
    <Text style={[styles.sum, isBold && styles.bold]}>{exactDirhamsIfKnown(sum)}</Text>
  </View>
);

const styles = StyleSheet.create({
  part: { gap: scale(8) },
  name: { ...font.semiBold, fontSize: scale(14), textAlign: 'center', color: color.danube },
  line: { flexDirection: 'row', justifyContent: 'space-between', gap: scale(8) },
  title: { flexShrink: 1, ...text.note },
  sum: { ...font.semiBold, fontSize: scale(13), color: color.darkGrey },
  bold: { ...font.bold, color: color.darkGrey },
});
