/*
 * Draws a bar fixed to the lower edge with speciality, place and number of results, all of it one
 * touch target. The parent supplies finished texts and decides what a press does.
 */
import { StyleSheet, Text } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { color } from '../../../core/theme/color';
import { font } from '../../../core/theme/fonts';
import { scale } from '../../../core/theme/windowDimensions';
import { Divider } from '../../../ui/basics/Divider';
import { OneLine } from '../../../ui/basics/OneLine';
import { Touchable } from '../../../ui/buttons/Touchable';
import { Icon } from '../../../ui/icon/Icon';

type Props = { speciality: string; place: string; count: number; onPress: () => void };

/** What the map shows, along its lower edge; it opens the list. */
export function ResultsSummary({ speciality, place, count, onPress }: Props) {
  // The inset is added to the padding, not to `bottom`, so the white background reaches the edge
  // of the screen while the texts stay above the system's area: an inset of 34 with a padding of
  // 14 gives 48.
  const { bottom } = useSafeAreaInsets();
  return (
    <Touchable onPress={onPress} style={[styles.tab, { paddingBottom: bottom + padding }]}>
      <Icon name="format-list-bulleted" size={scale(20)} color={color.grey} />
      <Divider width={1} height={scale(20)} color={color.alto} />
      <OneLine style={[styles.text, styles.speciality]}>{speciality}</OneLine>
      <OneLine style={[styles.text, styles.place]}>{place}</OneLine>
      <Text style={[styles.text, styles.count]}>{` (${count})`}</Text>
    </Touchable>
  );
}

/**
 * Must stand before the styles, which read it while the module loads; the component needs it too,
 * to add the inset.
 */
const padding = scale(14);

/**
 * Long texts shrink, both speciality and place, but the count keeps its width and stays readable.
 * The automatic margin after the speciality pushes place and count to the far end. `start` and
 * `end` swap sides in right-to-left layouts.
 */
const styles = StyleSheet.create({
  tab: {
    position: 'absolute',
    bottom: 0,
    start: 0,
    end: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: scale(10),
    paddingTop: padding,
    paddingHorizontal: scale(20),
    borderTopStartRadius: scale(13),
    borderTopEndRadius: scale(13),
    backgroundColor: color.white,
    boxShadow: `0 -2px 8px ${color.blackWithLightOpacity}`,
  },
  text: { fontSize: scale(15) },
  speciality: { flexShrink: 1, marginEnd: 'auto', ...font.bold, color: color.mineShaft },
  place: { flexShrink: 1, ...font.medium, color: color.greyishBrown },
  count: { flexShrink: 0, ...font.semiBold, color: color.forestGreen },
});
