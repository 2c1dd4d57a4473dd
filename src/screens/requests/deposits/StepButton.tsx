/*
 * Draws the button that leads on from a step, in the colours of its state.
 */
import { type TextKey, translate } from '../../../core/i18n/translate';
import { color } from '../../../core/theme/color';
import { scale } from '../../../core/theme/windowDimensions';
import { LHStyledButton } from '../../../ui/buttons/LHStyledButton';
import type { Identified } from '../../../ui/partIds';

type Props = Identified & {
  title: TextKey;
  /** Green instead of grey. */
  isReady: boolean;
  /**
   * Passed on whatever `isReady` says, since that changes only the colours. A caller that wants a
   * grey button to do nothing has to leave this out.
   */
  onPress?: () => void;
};

/** The way on from a step. */
export const StepButton = ({ title, isReady, ...props }: Props) => (
  <LHStyledButton
    {...props}
    title={translate(title)}
    titleColor={isReady ? color.white : color.grey}
    backgroundColor={isReady ? color.forestGreen : color.wildSand}
    borderColor={isReady ? color.forestGreen : color.lightSilver}
    height={scale(48)}
  />
);
