/*
 * Covers the window with a white box in which a phone rings, for as long as isCalling is true. The
 * box is one accessible element that carries the label, while RingingPhone supplies the moving
 * picture and runs its own animation from mount to unmount.
 */
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { translate } from '../../../core/i18n/translate';
import { color } from '../../../core/theme/color';
import { disc } from '../../../core/theme/disc';
import { scale } from '../../../core/theme/windowDimensions';
import { useNativeDriver } from '../../../platform/animation';
import { Icon } from '../../../ui/icon/Icon';
import { Layer } from '../../../ui/layer/Layer';

/** Blocks the window while the call is reported. */
export const CallingIndicator = ({ isCalling }: { isCalling: boolean }) => (
  <Layer visible={isCalling} fadeDuration={0}>
    <View
      role="progressbar"
      accessible
      aria-busy
      accessibilityLabel={translate('processing')}
      style={styles.box}
    >
      <RingingPhone />
    </View>
  </Layer>
);

function RingingPhone() {
  // The initialiser runs once per mount, so every render shares one value and the wave is not
  // restarted.
  const [wave] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const ringing = Animated.loop(
      Animated.timing(wave, { toValue: 1, duration: 1000, useNativeDriver }),
    );
    ringing.start();
    // The loop has no end of its own; without this it would run on after the phone is gone.
    return () => ringing.stop();
  }, [wave]);
  // At a wave of 0.5 the disc is 1.4 times its size with an opacity of 0.25. It ends at 1.8 and
  // fully transparent, so the jump back to the start is not seen.
  const spread = wave.interpolate({ inputRange: [0, 1], outputRange: [1, 1.8] });
  const fade = wave.interpolate({ inputRange: [0, 1], outputRange: [0.5, 0] });
  return (
    <>
      <Animated.View
        style={[styles.disc, styles.wave, { opacity: fade, transform: [{ scale: spread }] }]}
      />
      <View style={styles.disc}>
        <Icon name="phone" size={scale(26)} color={color.white} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  box: {
    width: scale(120),
    height: scale(120),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: scale(15),
    backgroundColor: color.white,
  },
  disc: disc(50, color.sunsetOrange),
  wave: { position: 'absolute' },
});
