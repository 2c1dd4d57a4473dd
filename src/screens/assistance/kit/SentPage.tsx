/*
 * Fills the shared success page for a request that has been sent: an icon, a title, a message and
 * one button. Texts come in as keys and are translated here.
 */
import type { ReactNode } from 'react';
import { SentIcon } from '../../../assets/requests/SentIcon';
import { type TextKey, translate } from '../../../core/i18n/translate';
import { font } from '../../../core/theme/fonts';
import { scale } from '../../../core/theme/windowDimensions';
import { GreenButton } from '../../../ui/buttons/GreenButton';
import { SuccessPage, successTexts } from '../../../ui/pages/SuccessPage';
import { StyledText } from '../../../ui/styledText/StyledText';

type Props = {
  /**
   * The key is also the test ID, as with `message` and `button`, so an element can be found by the
   * same ID whatever the language.
   */
  title: TextKey;
  /** May hold "<bold>". */
  message: TextKey;
  button: TextKey;
  onPress: () => void;
  /** Stands under the message. */
  children?: ReactNode;
};

/** The insurer has the request. */
export const SentPage = ({ title, message, button, onPress, children }: Props) => (
  <SuccessPage
    drawing={<SentIcon width={scale(64)} height={scale(64)} />}
    title={translate(title)}
    titleTestID={title}
    button={<GreenButton title={translate(button)} onPress={onPress} testID={button} />}
  >
    <StyledText
      text={translate(message)}
      tagStyles={{ bold: font.bold }}
      style={successTexts.text}
      testID={message}
    />
    {children}
  </SuccessPage>
);
