import { type TextKey, translate } from '../../../core/i18n/translate';
import { color } from '../../../core/theme/color';
import { scale } from '../../../core/theme/windowDimensions';
import { LHStyledButton } from '../../../ui/buttons/LHStyledButton';

type Props = {
  title: TextKey;
  /** Missing while something is: the button is grey. */
  onPress?: () => void;
};

/** Sends what the member has prepared on a folder's page. */
export const MainButton = ({ title, onPress }: Props) => (
  <LHStyledButton
    title={translate(title)}
    {...(onPress ? lively : dead)}
    height={scale(50)}
    onPress={onPress}
  />
);

const lively = {
  titleColor: color.white,
  backgroundColor: color.forestGreen,
  borderColor: color.forestGreen,
};

const dead = {
  titleColor: color.grey,
  backgroundColor: color.wildSand,
  borderColor: color.lightSilver,
};
