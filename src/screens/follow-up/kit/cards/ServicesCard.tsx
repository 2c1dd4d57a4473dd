import { StyleSheet, Text, View } from 'react-native';
import { translate } from '../../../../core/i18n/translate';
import { color } from '../../../../core/theme/color';
import { font } from '../../../../core/theme/fonts';
import { text } from '../../../../core/theme/texts';
import { scale } from '../../../../core/theme/windowDimensions';
import type { WhenOpen } from './Chevron';
import { Foldable } from './Foldable';
import { Rule } from './Rule';

/** As it is read: each folder writes its amounts its own way. */
export type Amount = { label: string; value?: string | number | null };

export type Service = {
  name?: string | null;
  /** Two in a row. */
  amounts: Amount[];
  /** What the insurer pays or grants of it. */
  paid?: Amount;
};

type Props = {
  title: string;
  services: Service[];
  total: Amount;
  /** What the insurer pays or grants in all. */
  totalPaid?: Amount;
  whenOpen: WhenOpen;
  startsOpen?: boolean;
};

/** The care of a folder and its amounts. Closed, it shows the totals alone. */
export const ServicesCard = ({ title, services, total, totalPaid, ...fold }: Props) => (
  <Foldable title={title} {...fold}>
    {(isOpen) => (
      <>
        <Rule />
        {isOpen &&
          services.map((service, position) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: the same care may come twice
            <ServiceBlock key={position} {...service} />
          ))}
        <Text role="heading" style={styles.totalTitle}>
          {translate('dossier_details_total_title')}
        </Text>
        <Rule />
        <AmountBox {...total} isLarge />
        {totalPaid && <AmountBox {...totalPaid} isLarge tint={color.forestGreen} />}
      </>
    )}
  </Foldable>
);

const ServiceBlock = ({ name, amounts, paid }: Service) => (
  <View style={styles.service}>
    {!!name && (
      <Text role="heading" style={styles.name}>
        {name}
      </Text>
    )}
    <Rule />
    <View style={styles.amounts}>
      {amounts.map((amount) => (
        <View key={amount.label} style={styles.half}>
          <AmountBox {...amount} />
        </View>
      ))}
    </View>
    {paid && (
      <>
        <Rule />
        <AmountBox {...paid} isLarge tint={color.forestGreen} />
      </>
    )}
  </View>
);

type BoxProps = Amount & { isLarge?: boolean; tint?: string };

const AmountBox = ({ label, value, isLarge, tint = color.darkGrey }: BoxProps) => (
  <View style={styles.amount}>
    <View style={styles.box}>
      <Text style={[styles.value, isLarge && styles.large, { color: tint }]}>{value}</Text>
    </View>
    <Text style={styles.label}>{label}</Text>
  </View>
);

const styles = StyleSheet.create({
  service: { gap: scale(10) },
  name: { ...font.semiBold, fontSize: scale(14), color: color.danube },
  amounts: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    // One amount alone stands at the end.
    justifyContent: 'flex-end',
    rowGap: scale(10),
    columnGap: '4%',
  },
  // Never more than a row by a hair of rounding, which would put each amount in a row of its own.
  half: { flexBasis: '46%', flexGrow: 1, maxWidth: '48%' },
  amount: { gap: scale(4) },
  box: {
    alignItems: 'center',
    paddingVertical: scale(8),
    paddingHorizontal: scale(6),
    borderRadius: scale(8),
    backgroundColor: color.wildSand,
  },
  // Without an amount the box keeps its height.
  value: { minHeight: scale(17), ...font.bold, fontSize: scale(14) },
  large: { minHeight: scale(22), fontSize: scale(18) },
  label: { alignSelf: 'flex-end', ...text.caption },
  totalTitle: { ...font.bold, fontSize: scale(15), color: color.darkGrey },
});
