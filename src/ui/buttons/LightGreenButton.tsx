import { color } from '../../core/theme/color';
import { Button } from './Button';

type Props = {
  title: string;
  /** Missing while something is: the button is grey. */
  onPress?: () => void;
  /** Of the title on the grey. */
  idleColor?: string;
  testID?: string;
};

/** The main button of a prior approval, and of pages that say that a request has arrived. */
export function LightGreenButton({ idleColor = color.white, testID, ...props }: Props) {
  const ground = props.onPress ? color.darkPastelGreen : color.alto;
  return (
    <Button
      {...props}
      titleColor={props.onPress ? color.white : idleColor}
      backgroundColor={ground}
      borderColor={ground}
      accessibilityLabel={testID}
    />
  );
}
