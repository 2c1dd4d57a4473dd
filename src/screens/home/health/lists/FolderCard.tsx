/*
 * Lays out the card shared by lists of folders: title and doctor, a status with its date, then a
 * row of captioned values. The caller supplies ready texts, colours and test ids, and the card
 * translates only the captions. Three things can be pressed independently: the content, the dots
 * and whatever the badge holds. The last two come after the content and are placed absolutely,
 * which puts them on top of it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { type TextKey, translate } from '../../../../core/i18n/translate';
import { color } from '../../../../core/theme/color';
import { font } from '../../../../core/theme/fonts';
import { text } from '../../../../core/theme/texts';
import { scale } from '../../../../core/theme/windowDimensions';
import { DateBox } from '../../../../ui/basics/DateBox';
import { Divider } from '../../../../ui/basics/Divider';
import { Touchable } from '../../../../ui/buttons/Touchable';
import { Icon } from '../../../../ui/icon/Icon';

/** A text of the server, which may be missing, and the id of its place. */
type Part = { text?: string | null; testID?: string };

/**
 * A text that is missing leaves its place empty, except for the doctor, whose whole label goes.
 */
type Props = {
  /**
   * Goes to the content that can be pressed, not to the outer View that also holds the dots and
   * the badge.
   */
  testID?: string;
  title: Part;
  /**
   * Left out when null or empty, since the label has a ground of its own that would show as an
   * empty box.
   */
  doctor: Part;
  /**
   * The colour paints both the bar at the edge and the name of the status.
   */
  status: Part & { color: string };
  /** What there is to say below the status. */
  children?: ReactNode;
  /**
   * The caption is a key to translate, while the text goes to DateBox as it came.
   */
  date: Part & { caption: TextKey };
  /** At the foot of the card, with room for a badge after two of them. */
  values: (Part & { label: TextKey })[];
  /**
   * Any falsy value draws nothing, so a caller may write `condition && <Badge />`.
   */
  badge?: ReactNode;
  /**
   * Called for a press on the content. The dots are a sibling of it, so pressing them does not
   * call this too.
   */
  onPress: () => void;
  onMore: () => void;
};

/**
 * A folder in a list of the health cover. The buttons lie over the card and not in it: a screen
 * reader finds none within another.
 */
export const FolderCard = ({ title, doctor, status, date, ...props }: Props) => (
  <View style={styles.card}>
    <Touchable onPress={props.onPress} style={styles.content} testID={props.testID}>
      <View style={styles.head}>
        <Text style={styles.title} testID={title.testID}>
          {title.text}
        </Text>
        {!!doctor.text && (
          <Text style={styles.doctor} testID={doctor.testID}>
            {doctor.text}
          </Text>
        )}
      </View>
      <View style={styles.middle}>
        <View style={[styles.bar, { backgroundColor: status.color }]} />
        <View style={styles.status}>
          <Text style={[styles.statusName, { color: status.color }]} testID={status.testID}>
            {status.text}
          </Text>
          {props.children}
        </View>
        <View style={styles.date}>
          <Text style={styles.label}>{translate(date.caption)}</Text>
          <DateBox date={date.text} testID={date.testID} />
        </View>
      </View>
      <Divider height={1} color={color.alto} />
      <View style={styles.values}>
        {props.values.map(({ label, text, testID }) => (
          <View key={label} style={styles.value}>
            <Text style={styles.label}>{translate(label)}</Text>
            <Text style={styles.text} testID={testID}>
              {text}
            </Text>
          </View>
        ))}
      </View>
    </Touchable>
    <Touchable
      onPress={props.onMore}
      accessibilityLabel={translate('more_actions')}
      style={styles.more}
    >
      <Icon name="dots-horizontal" size={scale(24)} color={color.greyishBrown} />
    </Touchable>
    {props.badge && <View style={styles.badge}>{props.badge}</View>}
  </View>
);

/**
 * Shared by the content and the bar, which moves back by this much to reach the edge. The bar then
 * covers 0 to 5 and the gap adds 16 - 5 = 11, so the status starts at 16, in line with the title
 * above. Changing the one without the other breaks that line.
 */
const padding = scale(16);
/**
 * Doubles as the radius of the bar's outer corners, and is taken off the gap in `middle`.
 */
const barWidth = scale(5);

/**
 * The dots take 14 + 24 + 14 = 52 from the end of the card. The head keeps that free with its own
 * 36 and the 16 of the content's padding, so a long title wraps before it runs beneath them. The
 * values are keyed by label, so one card cannot use the same label twice.
 */
const styles = StyleSheet.create({
  card: { marginTop: scale(12), marginHorizontal: scale(16) },
  content: {
    gap: scale(14),
    padding,
    borderWidth: 1,
    borderColor: color.gallery,
    borderRadius: scale(13),
    backgroundColor: color.white,
  },
  // Leaves the dots their place.
  head: { alignItems: 'flex-start', gap: scale(6), paddingEnd: scale(36) },
  title: text.heading,
  doctor: {
    paddingHorizontal: scale(8),
    paddingVertical: scale(3),
    borderRadius: scale(4),
    ...text.note,
    backgroundColor: color.wildSand,
  },
  middle: { flexDirection: 'row', alignItems: 'center', gap: padding - barWidth },
  bar: {
    alignSelf: 'stretch',
    width: barWidth,
    minHeight: scale(40),
    marginStart: -padding,
    borderTopEndRadius: barWidth,
    borderBottomEndRadius: barWidth,
  },
  status: { flex: 1, alignItems: 'flex-start', gap: scale(2) },
  statusName: { ...font.bold, fontSize: scale(15) },
  date: { alignItems: 'flex-start', gap: scale(4) },
  values: { flexDirection: 'row', gap: scale(8) },
  value: { flex: 1, alignItems: 'flex-start', gap: scale(2) },
  label: { ...font.medium, fontSize: scale(11), color: color.grey },
  // A long number breaks at the end of its column.
  text: { maxWidth: '100%', ...font.semiBold, fontSize: scale(13), color: color.mineShaft },
  more: { position: 'absolute', top: 0, end: 0, padding: scale(14) },
  badge: { position: 'absolute', bottom: 0, end: 0 },
});
