/*
 * Lists each service of a request with its estimated price, then the totals. The allowed amounts,
 * per service and in total, appear only for a granted request. The totals are read from the
 * request itself and are not added up from the services, so the two need not agree.
 */
import { StyleSheet, Text, View } from 'react-native';
import { approvalDirhams, type Sum } from '../../../core/i18n/money';
import { type TextKey, translate } from '../../../core/i18n/translate';
import type { PecDetail } from '../../../core/server/records/pec';
import { pecStatus } from '../../../core/tables/folders';
import { color } from '../../../core/theme/color';
import { font } from '../../../core/theme/fonts';
import { text } from '../../../core/theme/texts';
import { scale } from '../../../core/theme/windowDimensions';
import { Divider } from '../../../ui/basics/Divider';
import { Icon } from '../../../ui/icon/Icon';
import { FolderCard } from '../kit/cards/FolderCard';
import { Rule } from '../kit/cards/Rule';
import { SectionTitle } from '../kit/cards/SectionTitle';

/** The care of a request, at the estimated price and, once granted, with what the insurer pays. */
export const QuoteEstimate = ({ data }: { data: PecDetail }) => {
  // One flag governs both the allowed line of each service and the allowed total, so they come and
  // go together. It tests the status code of the request, not the group that the status strip
  // shows.
  const isGranted = data.etatPec === pecStatus.granted;
  // BenefitView draws this card whenever `detailDeclarations` is present. An empty list counts as
  // present, and then only the header and the totals are left.
  return (
    <FolderCard>
      <View style={styles.line}>
        <SectionTitle text={translate('pec_detail_quote_estimate')} />
        <Icon name="dots-horizontal" size={scale(20)} color={color.grey} />
      </View>
      {data.detailDeclarations?.map(({ nomPrestation, fraisEngage, decompte }, position) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the same care may come twice
        <View key={position} style={styles.service}>
          <Text role="heading" style={styles.name}>
            {nomPrestation}
          </Text>
          <Divider height={1} color={color.fountainBlue} />
          <Line title="pec_detail_estimated" sum={fraisEngage} />
          {isGranted && <Line title="pec_detail_allowed" sum={decompte} isGranted />}
        </View>
      ))}
      <Rule />
      <Line title="pec_detail_total_estimated" sum={data.frais} />
      {isGranted && <Line title="pec_detail_total_allowed" sum={data.decompte} isGranted />}
    </FolderCard>
  );
};

/**
 * `title` is a translation key, which `Line` translates itself.
 */
type LineProps = { title: TextKey; sum: Sum; isGranted?: boolean };

/**
 * Serves the services and the totals alike, so all sums get the same format and pill. `isGranted`
 * changes only the colour of the sum.
 */
const Line = ({ title, sum, isGranted = false }: LineProps) => (
  <View style={styles.line}>
    <Text style={styles.title}>{translate(title)}</Text>
    <View style={styles.pill}>
      <Text style={[styles.sum, isGranted && styles.granted]}>{approvalDirhams(sum)}</Text>
    </View>
  </View>
);

/**
 * `flexShrink` on the title lets a long label give way to the sum beside it. `granted` holds a
 * colour alone and comes after `sum` in the style array, so it overrides that colour and keeps the
 * font and size.
 */
const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: scale(8),
  },
  service: { gap: scale(8) },
  name: { ...font.semiBold, fontSize: scale(14), color: color.fountainBlue },
  title: { flexShrink: 1, ...text.note },
  pill: {
    paddingVertical: scale(4),
    paddingHorizontal: scale(12),
    borderRadius: scale(14),
    backgroundColor: color.wildSand,
  },
  sum: { ...font.bold, fontSize: scale(13), color: color.emperor },
  granted: { color: color.elfGreen },
});
