import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { HeartIcon } from '../../assets/icons/HeartIcon';
import { translate } from '../../core/i18n/translate';
import type { CsatJourney } from '../../core/server/records/surveys';
import { SatisfactionHelper } from '../../core/services/SatisfactionHelper';
import { scale } from '../../core/theme/windowDimensions';
import { Touchable } from '../buttons/Touchable';
import { SurveyForm } from './SurveyForm';

type Props = {
  browse: CsatJourney;
  onShown: () => void;
  /** Closes the survey. */
  sendRating: () => void;
  goback: () => void;
  openThanking: () => void;
};

const ratings = [1, 2, 3, 4, 5];

/** The question and its answer, new at each opening of the survey. */
export function Csat({ browse, onShown, sendRating, goback, openThanking }: Props) {
  const [rating, setRating] = useState(0);
  const [comment, setComment] = useState<string | null>(null);
  const isOver = useRef(false);

  const shown = useEffectEvent(onShown);
  useEffect(() => shown(), []);

  /** However often a button is pressed while the sheet slides away, it counts once. */
  const once = (step: () => void) => () => {
    if (isOver.current) return;
    isOver.current = true;
    step();
  };

  const refuse = once(() => {
    sendRating();
    SatisfactionHelper.getInstance().stopCountDown();
    goback();
  });

  const send = once(async () => {
    const satisfaction = SatisfactionHelper.getInstance();
    const duration = satisfaction.csatBrowseDuration;
    sendRating();
    satisfaction.stopCountDown();
    try {
      await satisfaction.satisfactionRateApi(browse, rating, duration, comment);
      openThanking();
    } catch {
      // The survey has closed; there is nothing to thank for.
    }
  });

  return (
    <SurveyForm
      title={translate('csat_title')}
      question={translate('csat_text_info')}
      isRated={rating > 0}
      comment={comment}
      onComment={setComment}
      onSend={send}
      onRefuse={refuse}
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

const styles = StyleSheet.create({
  hearts: { flexDirection: 'row', justifyContent: 'space-between' },
  heart: { padding: scale(6), margin: -scale(6) },
});
