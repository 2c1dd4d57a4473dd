/*
 * Tells the visitor that his request was sent, and leads to the login by its one button. With an
 * `id`, a third text is built: the translation carries a `<boldId>` tag, the space before it
 * becomes a line break, and `StyledText` draws the tagged part with `tagStyles`. Only the first
 * such space is replaced, and a translation without one is left as it is. An empty `id` leaves the
 * whole line out, so no sentence appears without its number.
 */
import { StyleSheet, Text } from 'react-native';
import { SentIcon } from '../../../../assets/requests/SentIcon';
import { translate } from '../../../../core/i18n/translate';
import { color } from '../../../../core/theme/color';
import { font } from '../../../../core/theme/fonts';
import { scale } from '../../../../core/theme/windowDimensions';
import { GreenButton } from '../../../../ui/buttons/GreenButton';
import { SuccessPage, successTexts } from '../../../../ui/pages/SuccessPage';
import { StyledText } from '../../../../ui/styledText/StyledText';
import { goToLogin } from '../goToLogin';

/** The request has arrived: `id` is its number, if the server gave it one. */
export const OfflinePecSuccessPage = ({ id }: { id: string }) => (
  <SuccessPage
    drawing={<SentIcon width={scale(64)} height={scale(64)} />}
    title={translate('create-amc-success-title')}
    titleTestID="pec_offline_success_title"
    button={
      <GreenButton
        title={translate('ok')}
        onPress={goToLogin}
        testID="pec_offline_success_button"
      />
    }
  >
    <Text style={successTexts.statement} testID="pec_offline_success_page_first_text">
      {translate('pec_offline_success_page_first_text')}
    </Text>
    <Text style={successTexts.text} testID="pec_offline_success_page_second_text">
      {translate('pec_offline_success_page_second_text')}
    </Text>
    {id !== '' && (
      <StyledText
        // On a line of its own, the number does not break at its hyphen.
        text={translate('pec_offline_success_page_third_text', id).replace(
          ' <boldId>',
          '\n<boldId>',
        )}
        tagStyles={tagStyles}
        style={successTexts.text}
        testID="pec_offline_success_page_third_text"
      />
    )}
  </SuccessPage>
);

/**
 * The key has to be the tag's name in the translated text. Standing below the component is fine,
 * as it is read only at render.
 */
const tagStyles = StyleSheet.create({
  boldId: { ...font.extraBold, fontSize: scale(18), color: color.mineShaft },
});
