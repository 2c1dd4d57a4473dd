import { color } from '../../core/theme/color';
import { scale } from '../../core/theme/windowDimensions';
import type { Identified } from '../partIds';
import { LHStyledButton } from './LHStyledButton';

type Props = Identified & { title: string; onPress: () => void };

/** The main button of a page on which nothing is missing. */
export const GreenButton = (props: Props) => (
  <LHStyledButton
    {...props}
    titleColor={color.white}
    backgroundColor={color.forestGreen}
    borderColor={color.forestGreen}
    height={scale(48)}
  />
);
