/*
 * Draws two illustrations about the phone's position: a disc that blinks for as long as it is
 * mounted, and a fixed list of steps with an icon each. Neither takes props or reports anything
 * back, so whatever shows them has to bring its own buttons.
 */
import type { ReactNode } from 'react';
import { useEffect, useRef } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { MarkIcon } from '../../assets/account/MarkIcon';
import { AndroidApps } from '../../assets/finders/AndroidApps';
import { GpsIcon } from '../../assets/finders/GpsIcon';
import { SettingsIcon } from '../../assets/finders/SettingsIcon';
import { type TextKey, translate } from '../../core/i18n/translate';
import { color } from '../../core/theme/color';
import { disc } from '../../core/theme/disc';
import { font } from '../../core/theme/fonts';
import { scale } from '../../core/theme/windowDimensions';
import { StyledText } from '../../ui/styledText/StyledText';

/** The blinking sign of a phone whose location services are off. */
export function AndroidGpsContent() {
  // The ref keeps one value through all renders. A new one each time would cut the colour off from
  // the loop that is running.
  const light = useRef(new Animated.Value(0)).current;
  useEffect(() => {
    // The native driver can't animate a background colour, so this runs in JavaScript.
    const change = (toValue: number) =>
      Animated.timing(light, { toValue, duration: 1000, useNativeDriver: false });
    // One round takes two seconds: one up to 1, one back to 0.
    const blinking = Animated.loop(Animated.sequence([change(1), change(0)]));
    blinking.start();
    // The loop has no end of its own and must be stopped on unmount.
    return () => blinking.stop();
  }, [light]);
  // 0 is blue and 1 light grey; 0.5 gives the colour halfway between.
  const backgroundColor = light.interpolate({
    inputRange: [0, 1],
    outputRange: [color.blueRibbon, color.lightGrey],
  });
  return (
    <Animated.View style={[styles.gps, { backgroundColor }]}>
      <GpsIcon width={scale(27)} height={scale(39)} />
    </Animated.View>
  );
}

/** The way through the phone's settings to the app's access to the position. */
export const AndroidPermissionContent = () => (
  <View style={styles.steps}>
    <Element
      icon={<SettingsIcon width={iconSize} height={iconSize} />}
      text="pharmacy_popup_permission_android_first_step"
    />
    <Element
      icon={<AndroidApps width={iconSize} height={iconSize} />}
      text="pharmacy_popup_permission_android_second_step"
    />
    <Element
      icon={<MarkIcon width={iconSize} height={iconSize} />}
      text="pharmacy_popup_permission_android_third_step"
    />
    <StyledText
      text={translate('pharmacy_popup_permission_android_fifth_step')}
      tagStyles={{ b: styles.strong }}
      style={[styles.text, styles.details]}
    />
  </View>
);

/**
 * The text takes the width that the icon leaves, and wraps there.
 */
const Element = ({ icon, text }: { icon: ReactNode; text: TextKey }) => (
  <View style={styles.element}>
    {icon}
    <StyledText text={translate(text)} style={[styles.text, styles.step]} />
  </View>
);

const iconSize = scale(50);

/**
 * Later styles win: `details` turns the black of `text` grey, and `strong` brings black back for
 * the words in a `b` tag.
 */
const styles = StyleSheet.create({
  gps: disc(60, color.blueRibbon),
  steps: { alignSelf: 'stretch', gap: scale(14) },
  element: { flexDirection: 'row', alignItems: 'center', gap: scale(14) },
  text: { ...font.regular, fontSize: scale(14), lineHeight: scale(20), color: color.black },
  step: { flex: 1 },
  details: { color: color.grey },
  strong: { ...font.bold, color: color.black },
});
