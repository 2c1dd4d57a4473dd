/*
 * Lists the conditions of a cancellation inside an explained card, each with a mark to press. The
 * list itself comes from `conditions`, and a condition doubles as React key and text key, so its
 * values have to be unique and translatable. Which ones are accepted is the parent's state: a
 * press just reports the condition, and the mark changes once a new `accepted` comes back.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '../../../core/i18n/translate';
import { color } from '../../../core/theme/color';
import { disc } from '../../../core/theme/disc';
import { text } from '../../../core/theme/texts';
import { scale, verticalScale } from '../../../core/theme/windowDimensions';
import { Divider } from '../../../ui/basics/Divider';
import { reachOf } from '../../../ui/buttons/reach';
import { Touchable } from '../../../ui/buttons/Touchable';
import { Icon } from '../../../ui/icon/Icon';
import { spokenText } from '../../../ui/styledText/runs';
import { StyledText } from '../../../ui/styledText/StyledText';
import { ExplainedCard } from './Card';
import { type Condition, conditions } from './cancelRules';

/**
 * The same `acceptConditions` call is made whether the condition is already accepted or not, so
 * taking an acceptance back is for the receiver to handle.
 */
type Props = {
  accepted: readonly Condition[];
  /** The mark of a condition was pressed. */
  acceptConditions: (condition: Condition) => void;
};

/** What the member has to know, and to vouch for. */
export const ConditionsForm = ({ accepted, acceptConditions }: Props) => (
  <ExplainedCard
    title="cancel_pec_accept_conditions_title"
    info={{
      title: 'cancel_pec_accept_conditions_title',
      height: verticalScale(400),
      texts: [['text', 'cancel_pec_conditions_text']],
    }}
  >
    {conditions.map((condition) => (
      <ConditionRow
        key={condition}
        text={translate(condition)}
        isAccepted={accepted.includes(condition)}
        onPress={() => acceptConditions(condition)}
      />
    ))}
  </ExplainedCard>
);

/**
 * `text` is already translated here, unlike the title keys of the card. Inside the row it hides
 * the theme's `text` import, which the styles below still use.
 */
type RowProps = { text: string; isAccepted: boolean; onPress: () => void };

/** Only the mark can be pressed: nobody accepts by touching the text while he scrolls. */
const ConditionRow = ({ text, isAccepted, onPress }: RowProps) => (
  <>
    <Divider height={1} color={color.alto} />
    <View style={styles.row}>
      <StyledText text={text} style={styles.text} />
      <Touchable
        onPress={onPress}
        style={styles.area}
        accessibilityRole="checkbox"
        aria-checked={isAccepted}
        accessibilityLabel={spokenText(text)}
      >
        <View style={[styles.mark, isAccepted && styles.accepted]}>
          <Icon name="check-bold" size={scale(13)} color={color.white} />
        </View>
      </Touchable>
    </View>
  </>
);

/**
 * The white tick is drawn in both states, and just the disc behind it turns from grey to green. In
 * `text`, `lineHeight` follows the spread so that it overrides any line height of the shared
 * style, and `flex` gives the wording the room beside the mark.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: scale(16),
  },
  text: {
    flex: 1,
    ...text.smallSoftParagraph,
    lineHeight: scale(20),
  },
  area: reachOf(10),
  mark: disc(24, color.alto),
  accepted: { backgroundColor: color.green },
});
