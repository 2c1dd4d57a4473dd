/*
 * Swaps between a pencil and a back arrow in the same spot, according to whether a correction is
 * running. It holds no state: a tap calls onEditTap or onLeaveTap, and the new isEditing comes
 * back through the correction. That flag is also the key of Settling, so React mounts it afresh at
 * each switch.
 */
import { View } from 'react-native';
import { isRTL } from '../../../../core/i18n/i18n';
import { translate } from '../../../../core/i18n/translate';
import { color } from '../../../../core/theme/color';
import { scale } from '../../../../core/theme/windowDimensions';
import { reach } from '../../../../ui/buttons/reach';
import { Touchable } from '../../../../ui/buttons/Touchable';
import { Icon } from '../../../../ui/icon/Icon';
import { Settling } from '../../../../ui/layer/Settling';
import type { Correction } from './useAmcEdit';

/** The pencil that begins a correction and, in its place, the arrow that gives it up. */
export function EditSwitch({ correction }: { correction: Correction }) {
  const { isEditing } = correction;
  // Back points to the right in a right-to-left language.
  const back = isRTL() ? 'arrow-right' : 'arrow-left';
  return (
    <View style={reach}>
      <Touchable
        onPress={isEditing ? correction.onLeaveTap : correction.onEditTap}
        accessibilityLabel={translate(isEditing ? 'cancel' : 'profil_details_edit_info_sup')}
        style={reach}
      >
        <Icon name={isEditing ? back : 'pencil-outline'} size={scale(22)} color={color.grey} />
      </Touchable>
      <Settling key={String(isEditing)} />
    </View>
  );
}
