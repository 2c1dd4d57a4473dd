/*
 * Draws two buttons side by side, one to call a place and one to lead to it. Whether a call is
 * possible is decided in `PlaceActions`, which hands `onCall` on only if `numberIn` finds
 * something in `phone`. `Action` takes a missing handler as disabled, so that its look and its
 * behaviour follow from one value.
 */
import { StyleSheet, Text, View } from 'react-native';
import { type TextKey, translate } from '../../core/i18n/translate';
import { color } from '../../core/theme/color';
import { font } from '../../core/theme/fonts';
import { largestLetters } from '../../core/theme/texts';
import { scale } from '../../core/theme/windowDimensions';
import { numberIn } from '../../platform/links/numberIn';
import { Touchable } from '../buttons/Touchable';
import type { IconName } from '../icon/glyphs';
import { Icon } from '../icon/Icon';

type Props = {
  /** Without a number in it there is nobody to call: the button is grey. */
  phone?: string | number | null;
  onCall: () => void;
  onDirection: () => void;
};

/** Calls a place, or leads there. The two buttons share the room that they are given. */
export const PlaceActions = ({ phone, onCall, onDirection }: Props) => (
  <View style={styles.row}>
    <Action
      label="onboarding_help_call_button"
      icon="phone"
      onPress={numberIn(phone) ? onCall : undefined}
      ground={color.forestGreen}
      tint={color.white}
    />
    <Action
      label="pharmacies_redisign_rbsheet_pharmacies_list_direction_button"
      icon="navigation-variant"
      onPress={onDirection}
      ground={color.buttercup}
      tint={color.mineShaft}
    />
  </View>
);

type ActionProps = {
  label: TextKey;
  icon: IconName;
  onPress?: () => void;
  ground: string;
  tint: string;
};

/**
 * Without `onPress` the ground turns light silver whatever `ground` says, but the tint stays: a
 * call button without a number has white letters on grey.
 */
const Action = ({ label, icon, onPress, ground, tint }: ActionProps) => (
  <Touchable
    onPress={onPress}
    disabled={!onPress}
    style={[styles.button, { backgroundColor: onPress ? ground : color.lightSilver }]}
  >
    <Icon name={icon} size={scale(16)} color={tint} />
    <Text maxFontSizeMultiplier={largestLetters} style={[styles.label, { color: tint }]}>
      {translate(label)}
    </Text>
  </Touchable>
);

/**
 * `flex: 1` makes the buttons equally wide whatever their labels say: where `scale(10)` is 10, a
 * row of 330 gives each of them 160. The height is a minimum, so larger letters can stretch it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: scale(10) },
  button: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: scale(6),
    minHeight: scale(38),
    borderRadius: scale(10),
  },
  label: { ...font.semiBold, fontSize: scale(14) },
});
