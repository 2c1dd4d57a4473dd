import { Text } from 'react-native';
import { SentIcon } from '../../../assets/requests/SentIcon';
import { translate } from '../../../core/i18n/translate';
import { color } from '../../../core/theme/color';
import { scale } from '../../../core/theme/windowDimensions';
import { LightGreenButton } from '../../../ui/buttons/LightGreenButton';
import { SuccessPage, successTexts } from '../../../ui/pages/SuccessPage';
import { StyledText } from '../../../ui/styledText/StyledText';

/** The request has arrived. */
export const SubmitedRib = ({ onPressButton }: { onPressButton: () => void }) => (
  <SuccessPage
    drawing={<SentIcon width={scale(64)} height={scale(64)} />}
    title={translate('success_rib_updating_title')}
    button={
      <LightGreenButton title={translate('create_pec_success_button')} onPress={onPressButton} />
    }
  >
    <StyledText
      text={translate('success_rib_updating_subtitle')}
      tagStyles={{ examine: { color: color.flushOrange } }}
      style={successTexts.statement}
    />
    <Text style={successTexts.text}>{translate('success_rib_updating_text')}</Text>
  </SuccessPage>
);
