import type { ReactNode } from 'react';
import { Animated, Pressable, StyleSheet } from 'react-native';
import { isRTL } from '../../core/i18n/i18n';
import { translate } from '../../core/i18n/translate';
import { color } from '../../core/theme/color';
import { windowDimensions } from '../../core/theme/windowDimensions';
import { Dialog } from '../layer/Dialog';
import { OverScreens } from '../layer/LayerHost';
import { useAppearance } from '../layer/useAppearance';
import { useLayerBack } from '../layer/useLayerBack';
import { useSwipeToClose } from './useSwipeToClose';

type Props = {
  visible: boolean;
  /** Hides the drawer, which never does so itself. */
  onClose: () => void;
  children: ReactNode;
};

const width = Math.round(windowDimensions.width * 0.87);
const slideDuration = 280;

/**
 * A panel that slides in from the side where reading starts, over a dimmed window. A tap beside it,
 * a swipe back to that side and the phone's back button close it.
 */
export function SideDrawer({ visible, onClose, children }: Props) {
  const { progress, isDrawn } = useAppearance(visible, slideDuration);
  const { panHandlers, isSwiping } = useSwipeToClose(progress, width, onClose);
  useLayerBack(onClose, visible);

  if (!isDrawn) return null;
  const hidden = isRTL() ? width : -width;
  const translateX = progress.interpolate({ inputRange: [0, 1], outputRange: [hidden, 0] });
  return (
    <OverScreens isOpen={visible}>
      <Animated.View style={[StyleSheet.absoluteFill, { opacity: progress }]}>
        <Pressable style={styles.backdrop} onPress={onClose} tabIndex={-1} aria-hidden />
      </Animated.View>
      <Animated.View
        {...panHandlers}
        style={[styles.panel, { transform: [{ translateX }] }]}
        // A mouse that drags the panel lets go over the entry that it took: that is no press.
        pointerEvents={isSwiping ? 'box-only' : 'auto'}
      >
        <Dialog role="dialog" label={translate('menu')} style={styles.content}>
          {children}
        </Dialog>
      </Animated.View>
    </OverScreens>
  );
}

const styles = StyleSheet.create({
  backdrop: { flex: 1, backgroundColor: color.blackWithDarkOpacity },
  panel: { position: 'absolute', top: 0, bottom: 0, start: 0, width, backgroundColor: color.white },
  content: { flex: 1 },
});
