/*
 * Tells the member that the deposit was sent: a drawing and title, a statement, a text about the
 * delay, the number if there is one, and a button that calls `finish`. All but the title is worded
 * by `kind.success`. The line with the number depends on `numeroDeclaration`, so that a deposit
 * without one shows no sentence with a gap.
 */
import { Text } from 'react-native';
import { SentIcon } from '../../../../assets/requests/SentIcon';
import { translate } from '../../../../core/i18n/translate';
import { scale } from '../../../../core/theme/windowDimensions';
import { GreenButton } from '../../../../ui/buttons/GreenButton';
import { SuccessPage, successTexts } from '../../../../ui/pages/SuccessPage';
import { StyledText } from '../../../../ui/styledText/StyledText';
import type { DepositKind } from './DepositKind';

type Props = {
  kind: DepositKind;
  /** Of the new deposit, if the server gave it one. */
  numeroDeclaration: string;
  /** The last button was pressed. */
  finish: () => void;
};

/** The deposit has arrived: what happens now, and its number. */
export function DepositSuccess({ kind, numeroDeclaration, finish }: Props) {
  // `ids` are used as they stand, while the title's id is built from `kind.id`. Both styled texts
  // share `tagStyles`.
  const { ids, tagStyles, ...texts } = kind.success;
  return (
    <SuccessPage
      drawing={<SentIcon width={scale(64)} height={scale(64)} />}
      title={translate('create-amc-success-title')}
      titleTestID={`${kind.id}_success_title`}
      button={<GreenButton title={translate(texts.button)} onPress={finish} testID={ids.button} />}
    >
      <Text style={successTexts.statement} testID={ids.statement}>
        {translate(texts.statement)}
      </Text>
      <StyledText
        text={translate(texts.delay)}
        tagStyles={tagStyles}
        style={successTexts.text}
        testID={ids.delay}
      />
      {numeroDeclaration !== '' && (
        <StyledText
          text={translate(texts.reference, numeroDeclaration)}
          tagStyles={tagStyles}
          style={successTexts.text}
          testID={ids.reference}
        />
      )}
    </SuccessPage>
  );
}
