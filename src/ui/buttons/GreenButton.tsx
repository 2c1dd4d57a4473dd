import { color } from '../../core/theme/color';
import { scale } from '../../core/theme/windowDimensions';
import type { ButtonProps } from './ButtonBox';
import { LHStyledButton } from './LHStyledButton';

type Props = Pick<ButtonProps, 'accessibilityLabel' | 'aria-label'> & {
  title: string;
  /** Missing while something is: the button is grey, and takes no taps. */
  onPress?: () => void;
  /** For a grey button that takes taps all the same: they show what is missing. */
  isReady?: boolean;
  height?: number;
  titleID?: string;
};

/** The main button of a page, a form or a card. */
export function GreenButton({ isReady, height = scale(48), ...props }: Props) {
  const look = (isReady ?? props.onPress !== undefined) ? ready : idle;
  return <LHStyledButton {...props} {...look} height={height} />;
}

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
