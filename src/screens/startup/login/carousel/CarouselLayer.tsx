import { type ReactNode, useReducer } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { translate } from '../../../../core/i18n/translate';
import { color } from '../../../../core/theme/color';
import { scale } from '../../../../core/theme/windowDimensions';
import { reach } from '../../../../ui/buttons/reach';
import { Touchable } from '../../../../ui/buttons/Touchable';
import { Icon } from '../../../../ui/icon/Icon';
import { Dialog } from '../../../../ui/layer/Dialog';
import { Layer } from '../../../../ui/layer/Layer';
import { Settling } from '../../../../ui/layer/Settling';
import { Beside } from './Beside';

type Props = {
  visible: boolean;
  /** Announces the layer. */
  label: string;
  /** Asked for by the cross, a tap beside the children and the phone's back button. */
  onClose: () => void;
  fadeDuration?: number;
  /** The size of the cross, and the room above it. */
  cross: { size: number; top: number };
  /** Stand below the cross. */
  children: ReactNode;
};

/** A dark layer over the whole window, with a cross in its corner. */
export function CarouselLayer({ visible, label, onClose, fadeDuration, cross, children }: Props) {
  const { top } = useSafeAreaInsets();
  const [closes, countClose] = useReducer((count: number) => count + 1, 0);
  const close = () => {
    countClose();
    onClose();
  };
  return (
    <Layer visible={visible} onBack={onClose} fadeDuration={fadeDuration} style={styles.layer}>
      <Dialog role="dialog" label={label} style={styles.whole}>
        <Beside onPress={close} />
        <View style={[styles.cross, { marginTop: Math.max(top, scale(cross.top)) }]}>
          <Touchable onPress={close} style={reach} accessibilityLabel={translate('alert_close')}>
            <Icon name="close" size={scale(cross.size)} color={color.white} />
          </Touchable>
        </View>
        {children}
        {/* It may only have closed what stood in the layer. */}
        <Settling key={closes} />
      </Dialog>
    </Layer>
  );
}

const styles = StyleSheet.create({
  layer: {
    alignItems: 'stretch',
    justifyContent: 'flex-start',
    backgroundColor: color.blackWithDarkerOpacity,
  },
  whole: { flex: 1 },
  cross: { alignSelf: 'flex-end', marginEnd: scale(10) },
});
