/*
 * Shows a translated heading on a band, the address centred below it, and a thin line to close.
 * Without an address the heading and the line still stand, with an empty padded text between them.
 */
import { StyleSheet, Text } from 'react-native';
import { translate } from '../../core/i18n/translate';
import { color } from '../../core/theme/color';
import { font } from '../../core/theme/fonts';
import { text } from '../../core/theme/texts';
import { scale } from '../../core/theme/windowDimensions';
import { Divider } from '../basics/Divider';

/** Where a place is, under a grey band. */
export const AddressBand = ({ address }: { address?: string | null }) => (
  <>
    <Text role="heading" style={styles.band}>
      {translate('pec_detail_applicant_address')}
    </Text>
    <Text style={styles.address}>{address}</Text>
    <Divider height={1} color={color.alto} />
  </>
);

/**
 * In `address` the line height follows the spread, so it wins over one that the shared text style
 * may bring.
 */
const styles = StyleSheet.create({
  band: {
    paddingVertical: scale(8),
    textAlign: 'center',
    ...font.semiBold,
    fontSize: scale(14),
    color: color.greyishBrown,
    backgroundColor: color.concrete,
  },
  address: {
    paddingVertical: scale(12),
    paddingHorizontal: scale(20),
    textAlign: 'center',
    ...text.smallParagraph,
    lineHeight: scale(20),
  },
});
