import { type TextKey, translate } from '../../../../core/i18n/translate';
import { scale } from '../../../../core/theme/windowDimensions';
import { GreenButton } from '../../../../ui/buttons/GreenButton';

type Props = { title: TextKey; onPress: () => void };

/** Leads to where the documents that the insurer asks for are sent. */
export const MissingDocsButton = ({ title, onPress }: Props) => (
  <GreenButton title={translate(title)} height={scale(44)} onPress={onPress} />
);
