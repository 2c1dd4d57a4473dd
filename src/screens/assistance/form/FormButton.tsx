import { color } from '../../../core/theme/color';
import { scale } from '../../../core/theme/windowDimensions';
import { LHStyledButton } from '../../../ui/buttons/LHStyledButton';
import type { Identified } from '../../../ui/partIds';

type Props = Identified & {
  title: string;
  /** Green. A grey button takes taps as well: they show what is missing. */
  isReady?: boolean;
  onPress: () => void;
};

/** The way on from a form, or from its end. */
export const FormButton = ({ isReady = true, ...props }: Props) => (
  <LHStyledButton {...props} {...(isReady ? ready : idle)} height={scale(50)} />
);

const ready = {
  titleColor: color.white,
  backgroundColor: color.forestGreen,
  borderColor: color.forestGreen,
};

const idle = {
  titleColor: color.grey,
  backgroundColor: color.wildSand,
  borderColor: color.lightSilver,
};
