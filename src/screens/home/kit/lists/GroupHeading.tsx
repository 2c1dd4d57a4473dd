/*
 * Draws the line over a group of folders, with the beneficiary first, the period after it and a
 * divider below.
 */
import { StyleSheet, Text, View } from 'react-native';
import { type TextKey, translate } from '../../../../core/i18n/translate';
import { color } from '../../../../core/theme/color';
import { font } from '../../../../core/theme/fonts';
import { scale } from '../../../../core/theme/windowDimensions';
import { Divider } from '../../../../ui/basics/Divider';

type Props = {
  /** The period of the folders below; none for those without a date. */
  title?: TextKey;
  /** Null while the list shows those of everybody. */
  beneficiaryName: string | null;
};

/**
 * An empty `beneficiaryName` is treated like null and gives the text for all beneficiaries.
 * Without a `title` the second text is left out and the beneficiary has the row to itself.
 */
export const GroupHeading = ({ title, beneficiaryName }: Props) => (
  <View style={styles.heading}>
    <View style={styles.row}>
      <Text style={[styles.text, styles.beneficiary]}>
        {beneficiaryName
          ? translate('pec_selected_beneficiary', beneficiaryName)
          : translate('pec_all_beneficiaries')}
      </Text>
      {title && (
        <Text role="heading" style={styles.text}>
          {translate(title)}
        </Text>
      )}
    </View>
    <Divider height={1} color={color.alto} />
  </View>
);

/**
 * `flex: 1` gives the beneficiary the room that the title leaves, so a long name wraps instead of
 * pushing the title out.
 */
const styles = StyleSheet.create({
  heading: { gap: scale(6), marginHorizontal: scale(16), marginTop: scale(20) },
  row: { flexDirection: 'row', gap: scale(12) },
  beneficiary: { flex: 1 },
  text: {
    ...font.bold,
    fontSize: scale(11),
    textTransform: 'uppercase',
    color: color.woodSmoke,
  },
});
