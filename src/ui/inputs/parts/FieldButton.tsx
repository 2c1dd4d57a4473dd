import { scale } from '../../../core/theme/windowDimensions';
import { reachOf } from '../../buttons/reach';
import { Touchable } from '../../buttons/Touchable';
import type { IconName } from '../../icon/glyphs';
import { Icon } from '../../icon/Icon';
import { spokenName } from './spokenName';

type Props = {
  icon: IconName;
  size: number;
  color: string;
  onPress: () => void;
  /** What a press does: read out, followed by the name of the field. */
  action: string;
  fieldName?: string;
  /** Of a button that turns something on and off. */
  isOn?: boolean;
  testID?: string;
};

const touchSize = 44;

/** An icon to press inside a field. It takes touches around it, and no more room than it has. */
export function FieldButton({ icon, size, color, onPress, isOn, testID, ...name }: Props) {
  const missing = Math.max(0, touchSize - scale(size));
  return (
    <Touchable
      onPress={onPress}
      accessibilityRole={isOn === undefined ? 'button' : 'switch'}
      aria-checked={isOn}
      accessibilityLabel={spokenName(name.action, name.fieldName)}
      testID={testID}
      style={reachOf(missing / 2)}
    >
      <Icon name={icon} size={scale(size)} color={color} />
    </Touchable>
  );
}
