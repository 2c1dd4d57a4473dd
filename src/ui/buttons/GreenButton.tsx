import { color } from '../../core/theme/color';
import { scale } from '../../core/theme/windowDimensions';
import { LHStyledButton } from './LHStyledButton';

type Props = {
  title: string;
  /** Read out where the title alone does not say what the button is for. */
  'aria-label'?: string;
  /** Missing while something is: the button is grey, and takes no taps. */
  onPress?: () => void;
  /** For a grey button that takes taps all the same: they show what is missing. */
  isReady?: boolean;
  height?: number;
  testID?: string;
  titleID?: string;
};

/** The main button of a page, a form or a card. */
export function GreenButton({ isReady, height = scale(48), testID, ...props }: Props) {
  const look = (isReady ?? props.onPress !== undefined) ? ready : idle;
  return <LHStyledButton {...props} {...look} height={height} accessibilityLabel={testID} />;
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
