/*
 * Ends the journey once the request has been accepted: a drawing, a statement in three translated
 * pieces with the middle one highlighted, and a button that hands control back to the caller. The
 * number is shown below when there is one. Nothing is fetched or stored here.
 */
import { StyleSheet, Text, View } from 'react-native';
import { SentIcon } from '../../../assets/requests/SentIcon';
import { translate } from '../../../core/i18n/translate';
import { color } from '../../../core/theme/color';
import { text } from '../../../core/theme/texts';
import { scale } from '../../../core/theme/windowDimensions';
import { LightGreenButton } from '../../../ui/buttons/LightGreenButton';
import { SuccessPage, successTexts } from '../../../ui/pages/SuccessPage';

type Props = {
  /** Of the new request, if the server gave it one. */
  numeroDeclaration: string;
  /**
   * Run by the page's button; `PecStep` passes the `finish` action of the request here.
   */
  refreshPecList: () => void;
};

/** The request has arrived: what happens now, and its number. */
export const SuccessScreen = ({ numeroDeclaration, refreshPecList }: Props) => (
  <SuccessPage
    drawing={<SentIcon width={scale(64)} height={scale(64)} />}
    title={translate('create_pec_success_title')}
    button={
      <LightGreenButton
        title={translate('create_pec_success_button')}
        onPress={refreshPecList}
        testID="create_pec_success_button"
      />
    }
  >
    <Text style={successTexts.statement}>
      {translate('create_pec_success_text_1')}
      <Text style={styles.promise}>{translate('create_pec_success_text_2')}</Text>
      {translate('create_pec_success_text_3')}
    </Text>
    <Text style={successTexts.text}>{translate('create_pec_success_text_4')}</Text>
    {numeroDeclaration !== '' && (
      <View style={styles.reference}>
        <Text style={successTexts.text}>{translate('create_pec_success_text_5')}</Text>
        <View style={styles.pill}>
          <Text style={styles.number}>{numeroDeclaration}</Text>
        </View>
      </View>
    )}
  </SuccessPage>
);

/**
 * `promise` sets just a colour, because a nested `Text` inherits the rest from the statement
 * around it. `flex-start` keeps the pill as wide as its number instead of stretching it across the
 * page.
 */
const styles = StyleSheet.create({
  promise: { color: color.flushOrange },
  reference: { alignItems: 'flex-start', gap: scale(8) },
  pill: {
    paddingHorizontal: scale(14),
    paddingVertical: scale(6),
    borderRadius: scale(16),
    backgroundColor: color.lightGrey,
  },
  number: text.heading,
});
