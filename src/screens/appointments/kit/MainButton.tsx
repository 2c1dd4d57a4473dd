import { type TextKey, translate } from '../../../core/i18n/translate';
import { color } from '../../../core/theme/color';
import { Button } from '../../../ui/buttons/Button';

type Props = {
  title: TextKey;
  /** Green instead of grey. */
  isReady: boolean;
  /** A grey button with an action takes taps as well: they show what is missing. */
  onPress?: () => void;
};

/** The way on. */
export function MainButton({ title, isReady, onPress }: Props) {
  const ground = isReady ? color.forestGreen : color.alto;
  return (
    <Button
      title={translate(title)}
      titleColor={isReady ? color.white : color.greyishBrown}
      backgroundColor={ground}
      borderColor={ground}
      onPress={onPress}
    />
  );
}
