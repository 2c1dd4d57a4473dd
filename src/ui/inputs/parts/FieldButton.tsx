import { scale } from '../../../core/theme/windowDimensions';
import { Touchable } from '../../buttons/Touchable';
import type { IconName } from '../../icon/glyphs';
import { Icon } from '../../icon/Icon';

type Props = {
  icon: IconName;
  size: number;
  color: string;
  onPress: () => void;
  accessibilityLabel?: string;
};

const touchSize = 44;

/** An icon to press inside a field. It takes touches around it, and no more room than it has. */
export function FieldButton({ icon, size, color, onPress, accessibilityLabel }: Props) {
  const reach = Math.max(0, (touchSize - scale(size)) / 2);
  return (
    <Touchable
      onPress={onPress}
      accessibilityLabel={accessibilityLabel}
      style={{ padding: reach, margin: -reach }}
    >
      <Icon name={icon} size={scale(size)} color={color} />
    </Touchable>
  );
}
