/*
 * Thanks the member once the documents were sent, with a single button whose text and action come
 * from the caller.
 */
import type { ReactNode } from 'react';
import { Text } from 'react-native';
import { SmileEmoji } from '../../../../assets/popups/SmileEmoji';
import { type TextKey, translate } from '../../../../core/i18n/translate';
import { scale } from '../../../../core/theme/windowDimensions';
import { GreenButton } from '../../../../ui/buttons/GreenButton';
import { SuccessPage, successTexts } from '../../../../ui/pages/SuccessPage';

/**
 * `survey` is drawn here because `useRequested` gives this page out as `sent`, which replaces the
 * folder's whole page. A survey that the button brings up would have no other place to appear.
 */
type Props = { endText: TextKey; onEnd: () => void; survey: ReactNode };

/** The insurer has the documents that he asked for. */
export const DocumentsSent = ({ endText, onEnd, survey }: Props) => (
  <>
    <SuccessPage
      drawing={<SmileEmoji width={scale(64)} height={scale(64)} />}
      title={translate('dossier_missing_docs_success_page_title')}
      button={<GreenButton title={translate(endText)} onPress={onEnd} />}
    >
      <Text style={successTexts.statement}>
        {translate('dossier_missing_docs_success_page_thanking_statement')}
      </Text>
      <Text style={successTexts.text}>
        {translate('dossier_missing_docs_success_page_thanking_text_info')}
      </Text>
    </SuccessPage>
    {survey}
  </>
);
