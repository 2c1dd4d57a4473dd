import { type TextKey, translate } from '../../../core/i18n/translate';
import { color } from '../../../core/theme/color';
import { scale } from '../../../core/theme/windowDimensions';
import { LHStyledButton } from '../../../ui/buttons/LHStyledButton';

type Props = { title: TextKey; onPress: () => void };

/** Leads to where the documents that the insurer asks for are sent. */
export const MissingDocsButton = ({ title, onPress }: Props) => (
  <LHStyledButton
    title={translate(title)}
    titleColor={color.white}
    backgroundColor={color.forestGreen}
    borderColor={color.forestGreen}
    height={scale(44)}
    onPress={onPress}
  />
);
