/*
 * Keeps the call button at the bottom of its parent, however far the page has scrolled. It holds
 * no state and hands each press straight to sosCallApi. Being absolutely placed, it takes no room
 * in the layout, so the page must leave space of its own: LumoSos does so with a bottom padding of
 * the inset plus scale(80).
 */
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { translate } from '../../../core/i18n/translate';
import { color } from '../../../core/theme/color';
import { font } from '../../../core/theme/fonts';
import { scale, windowDimensions } from '../../../core/theme/windowDimensions';
import { Touchable } from '../../../ui/buttons/Touchable';
import { Icon } from '../../../ui/icon/Icon';

/** Stays within reach over the page. Nothing ever disables it. */
export function SosCallButton({ sosCallApi }: { sosCallApi: () => void }) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.place, { paddingBottom: bottom + scale(15) }]}>
      <Touchable onPress={sosCallApi} style={styles.button}>
        <Text style={styles.label}>{translate('lumo_sos_call_text')}</Text>
        <View style={styles.phone}>
          <Icon name="phone" size={scale(20)} color={color.white} />
        </View>
      </Touchable>
    </View>
  );
}

/**
 * The phone icon is absolute so that it takes no width and the label stays in the middle of the
 * button. On a window 390 wide the button measures 351.
 */
const styles = StyleSheet.create({
  // The page scrolls out of sight behind it.
  place: {
    position: 'absolute',
    bottom: 0,
    start: 0,
    end: 0,
    alignItems: 'center',
    paddingTop: scale(10),
    backgroundColor: color.white,
    boxShadow: `0 -2px 8px ${color.blackWithLightOpacity}`,
  },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: windowDimensions.width * 0.9,
    minHeight: scale(50),
    borderRadius: scale(13),
    backgroundColor: color.sunsetOrange,
  },
  label: { ...font.bold, fontSize: scale(18), color: color.white },
  phone: { position: 'absolute', end: scale(16) },
});
