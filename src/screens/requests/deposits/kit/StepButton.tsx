import { type TextKey, translate } from '../../../../core/i18n/translate';
import { GreenButton } from '../../../../ui/buttons/GreenButton';

type Props = {
  title: TextKey;
  /** Green instead of grey. */
  isReady: boolean;
  onPress?: () => void;
  testID?: string;
};

/** The way on from a step. */
export const StepButton = ({ title, ...props }: Props) => (
  <GreenButton {...props} title={translate(title)} />
);
