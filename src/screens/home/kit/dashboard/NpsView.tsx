/*
 * Fills one bottom sheet with either a survey of ten hearts or the thanks after it. The parent
 * holds the sheet's ref and decides through `isSuccess` which of the two shows, while the rating
 * and the comment live in the survey until they are sent. Sending first asks the parent for the
 * thanks and then passes the answer to `SatisfactionHelper`. The thanks close the sheet by
 * themselves after a while.
 */
import { type RefObject, useEffect, useState } from 'react';
import { LayoutAnimation, StyleSheet, Text, View } from 'react-native';
import { HeartIcon } from '../../../../assets/icons/HeartIcon';
import { translate } from '../../../../core/i18n/translate';
import { SatisfactionHelper } from '../../../../core/services/SatisfactionHelper';
import { color } from '../../../../core/theme/color';
import { font } from '../../../../core/theme/fonts';
import { moderateScale, scale, verticalScale } from '../../../../core/theme/windowDimensions';
import { BottomSheet, type BottomSheetHandle } from '../../../../ui/bottomSheet/BottomSheet';
import { Touchable } from '../../../../ui/buttons/Touchable';
import { SuccessSatisfaction } from '../../../../ui/csat/SuccessSatisfaction';
import { SurveyForm } from '../../../../ui/csat/SurveyForm';

type Props = {
  refRBSheet: RefObject<BottomSheetHandle | null>;
  /**
   * Serves both as the survey's refusal and as the end of the thanks. It should stay the same
   * function between renders, as in `useNps`, because the timer of the thanks depends on it.
   */
  dismissRBSheet: () => void;
  /** Shows the thanks in place of the survey. */
  showSuccess: () => void;
  /**
   * Also sets the sheet's height and its label, so the parent should change it while the sheet is
   * closed; `useNps` waits for that before it opens the sheet again.
   */
  isSuccess: boolean;
};

/** Asks how likely a member is to recommend the app, and thanks him. */
export const NpsView = ({ refRBSheet, isSuccess, ...survey }: Props) => (
  <BottomSheet
    ref={refRBSheet}
    height={isSuccess ? scale(240) : verticalScale(545)}
    label={isSuccess ? translate('nps_success_message_input') : undefined}
    openDuration={250}
    cornerRadius={moderateScale(12)}
    // Every close counts as a refusal, also the one after an answer.
    onClose={() => SatisfactionHelper.getInstance().cancelNps().catch(ignore)}
  >
    {isSuccess ? <Thanks onEnd={survey.dismissRBSheet} /> : <Survey {...survey} />}
  </BottomSheet>
);

/** The member is thanked whether his answer arrives or not, and not asked again. */
const ignore = () => undefined;

const thanksDuration = 4000;

function Thanks({ onEnd }: { onEnd: () => void }) {
  // Runs when the thanks appear, and again whenever `onEnd` is another function. A callback made
  // anew on each render would start the four seconds over with every render of the parent.
  useEffect(() => {
    const end = setTimeout(onEnd, thanksDuration);
    // Without this, thanks that leave the screen early would still call `onEnd` later and could
    // close a sheet that has been opened again since.
    return () => clearTimeout(end);
  }, [onEnd]);
  return <SuccessSatisfaction />;
}

/**
 * The length is read out too, as in "7 / 10", so the labels follow when the scale changes.
 */
const ratings = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10];

function Survey({ dismissRBSheet, showSuccess }: Pick<Props, 'dismissRBSheet' | 'showSuccess'>) {
  // 0 stands for no choice yet. It lies below the lowest rating, so no heart is filled and
  // `isRated` stays false.
  const [rating, setRating] = useState(0);
  const [comment, setComment] = useState<string | null>(null);

  function choose(value: number) {
    // Has to come before the state changes: it animates the layout of the next render only, in
    // which the chosen number grows and the former one shrinks.
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    setRating(value);
  }

  function send() {
    // Comes before the request, which isn't awaited, so a slow network doesn't hold back the
    // thanks.
    showSuccess();
    SatisfactionHelper.getInstance().npsRateApi(rating, comment).catch(ignore);
  }

  return (
    <SurveyForm
      title={translate('nps_page_title')}
      question={translate('nps_page_description')}
      isRated={rating > 0}
      comment={comment}
      onComment={setComment}
      onSend={send}
      onRefuse={dismissRBSheet}
    >
      <View role="radiogroup" style={styles.hearts}>
        {ratings.map((value) => (
          <Heart key={value} value={value} rating={rating} onPress={() => choose(value)} />
        ))}
      </View>
    </SurveyForm>
  );
}

type HeartProps = { value: number; rating: number; onPress: () => void };

/**
 * Filling and choosing are two things. With a rating of 7 the hearts 1 to 7 are filled and their
 * numbers turn green, but only 7 is large and counts as checked, since a radio group has one
 * answer.
 */
const Heart = ({ value, rating, onPress }: HeartProps) => (
  <Touchable
    onPress={onPress}
    style={styles.heart}
    accessibilityRole="radio"
    aria-checked={value === rating}
    accessibilityLabel={`${value} / ${ratings.length}`}
  >
    <Text
      style={[styles.number, value <= rating && styles.counted, value === rating && styles.chosen]}
    >
      {value}
    </Text>
    <HeartIcon width={scale(26)} height={scale(26)} filled={value <= rating} />
  </Touchable>
);

/** How far the chosen number reaches into the gap above: else it would push the button out of sight. */
const rise = scale(14);

/**
 * A chosen number must not change the row's height. Before scaling, its line is 30 high and its
 * margin takes 14 back, which leaves the 16 of a plain number. Each heart has those 14 as padding
 * above for the number to rise into, and the row's negative margin cancels that padding. So `rise`
 * has to follow when either line height changes.
 */
const styles = StyleSheet.create({
  hearts: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    marginTop: -rise,
  },
  heart: { alignItems: 'center', paddingTop: rise },
  number: { ...font.regular, fontSize: scale(13), lineHeight: scale(16), color: color.alto },
  counted: { color: color.forestGreen },
  chosen: { marginTop: -rise, ...font.bold, fontSize: scale(26), lineHeight: scale(30) },
});
