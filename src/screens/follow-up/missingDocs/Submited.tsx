import { Text } from 'react-native';
import { SmileEmoji } from '../../../assets/popups/SmileEmoji';
import { translate } from '../../../core/i18n/translate';
import { color } from '../../../core/theme/color';
import { LightGreenButton } from '../../../ui/buttons/LightGreenButton';
import { SuccessPage, successTexts } from '../../../ui/pages/SuccessPage';
import { StyledText } from '../../../ui/styledText/StyledText';

/** The whole page, once the servers have accepted the documents. */
export const Submited = ({ onPressButton }: { onPressButton: () => void }) => (
  <SuccessPage
    drawing={<SmileEmoji width={64} height={64} />}
    title={translate('pec_missing_docs_submited_title')}
    button={<LightGreenButton title={translate('i_understand')} onPress={onPressButton} />}
  >
    <StyledText
      text={translate('pec_missing_docs_submited_subtitle')}
      tagStyles={{ examine: { color: color.flushOrange } }}
      style={successTexts.statement}
    />
    <Text style={successTexts.text}>{translate('pec_missing_docs_submited_first_text')}</Text>
    <Text style={successTexts.text}>{translate('pec_missing_docs_submited_second_text')}</Text>
  </SuccessPage>
);
