/*
 * Draws a round phone button that opens the given number, with an optional label below. Whether
 * the text holds a number decides everything at once: the press, the colour of the disc and that
 * of the label.
 */
import { StyleSheet, Text, View } from 'react-native';
import { type TextKey, translate } from '../../../../core/i18n/translate';
import { color } from '../../../../core/theme/color';
import { font } from '../../../../core/theme/fonts';
import { scale } from '../../../../core/theme/windowDimensions';
import { openUrl } from '../../../../platform/links';
import { numberIn } from '../../../../platform/links/numberIn';
import { Touchable } from '../../../../ui/buttons/Touchable';
import { Icon } from '../../../../ui/icon/Icon';

type Props = {
  /** As it is shown. Without a number in it there is nobody to call: the button is grey. */
  phone?: string | null;
  /** Under the button; without it a screen reader alone says "Appeler". */
  label?: TextKey;
};

/** Dials the number of the insurer's medical adviser. */
export function CallButton({ phone, label }: Props) {
  // Missing text and text without a number both end up as null here, so one test covers them.
  const canCall = numberIn(phone) !== null;
  return (
    <Touchable
      onPress={() => void openUrl({ phone })}
      disabled={!canCall}
      accessibilityLabel={label ? undefined : translate('pharmacy_card_call')}
      style={styles.button}
    >
      <View style={styles.ring}>
        <View style={[styles.disc, !canCall && styles.idle]}>
          <Icon name="phone" size={scale(20)} color={color.white} />
        </View>
      </View>
      {label && (
        <Text style={[styles.label, !canCall && styles.idleLabel]}>{translate(label)}</Text>
      )}
    </Touchable>
  );
}

/**
 * Rounded to a whole number before the ring is built on it, so that both circles keep whole sizes.
 */
const disc = Math.round(scale(40));
/**
 * Adds half of its 8 on each side: where `scale` changes nothing, a disc of 40 sits in a ring of
 * 48 with a rim of 4.
 */
const ring = disc + Math.round(scale(8));

/**
 * `idle` and `idleLabel` hold nothing but a colour, and win because they come last in their style
 * arrays.
 */
const styles = StyleSheet.create({
  button: { alignSelf: 'center', alignItems: 'center', gap: scale(4) },
  ring: {
    width: ring,
    height: ring,
    borderRadius: ring / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color.lightGrey,
  },
  disc: {
    width: disc,
    height: disc,
    borderRadius: disc / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color.green,
  },
  idle: { backgroundColor: color.lightSilver },
  label: { ...font.semiBold, fontSize: scale(13), color: color.forestGreen },
  idleLabel: { color: color.grey },
});
