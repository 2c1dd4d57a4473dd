/*
 * Lets the member give one to five hearts and, once rated, a comment, and holds both until they
 * are sent. The hearts are passed as children to SurveyForm, which shows the comment field and the
 * send button as soon as the rating is above 0. Sending hands the current rating and comment to
 * the parent; refusing passes neither.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { HeartIcon } from '../../assets/icons/HeartIcon';
import { translate } from '../../core/i18n/translate';
import { scale } from '../../core/theme/windowDimensions';
import { Touchable } from '../buttons/Touchable';
import { SurveyForm } from './SurveyForm';

type Props = {
  onSend: (rating: number, comment: string | null) => void;
  onRefuse: () => void;
};

const ratings = [1, 2, 3, 4, 5];

/** The question and its answer, new at each opening of the survey. */
export function Csat({ onSend, onRefuse }: Props) {
  // 0 stands for no choice yet. A rating of 3 fills hearts 1 to 3 but checks only the third radio.
  const [rating, setRating] = useState(0);
  const [comment, setComment] = useState<string | null>(null);
  return (
    <SurveyForm
      title={translate('csat_title')}
      question={translate('csat_text_info')}
      isRated={rating > 0}
      comment={comment}
      commentPlaceholder={translate('csat_and_nps_text_area_placeholder')}
      onComment={setComment}
      onSend={() => onSend(rating, comment)}
      onRefuse={onRefuse}
    >
      <View role="radiogroup" style={styles.hearts}>
        {ratings.map((value) => (
          <Touchable
            key={value}
            onPress={() => setRating(value)}
            style={styles.heart}
            accessibilityRole="radio"
            aria-checked={value === rating}
            accessibilityLabel={`${value} / ${ratings.length}`}
          >
            <HeartIcon width={scale(37.4)} height={scale(35.2)} filled={value <= rating} />
          </Touchable>
        ))}
      </View>
    </SurveyForm>
  );
}

/**
 * The negative margin cancels the padding, so each heart gets a larger touch area without taking
 * more room in the row.
 */
const styles = StyleSheet.create({
  hearts: { flexDirection: 'row', justifyContent: 'space-between' },
  heart: { padding: scale(6), margin: -scale(6) },
});
