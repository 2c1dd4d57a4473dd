import { type ReactNode, useEffect, useRef } from 'react';
import { slideDuration } from '../../core/navigation/navigate';
import type { CsatJourney } from '../../core/server/records/surveys';
import { SatisfactionHelper } from '../../core/services/SatisfactionHelper';
import { satisfaction } from '../../core/tables/satisfaction';
import type { BottomSheetHandle } from '../../ui/bottomSheet/BottomSheet';
import { CsatView } from '../../ui/csat/CsatView';

/** These belong to a screen whose clock runs for something else, or for nothing. */
const withoutClock: readonly CsatJourney[] = [
  satisfaction.uploadMissingDocsAmc,
  satisfaction.uploadMissingDocsDevis,
  satisfaction.uploadMissingDocsDossier,
  satisfaction.needHelp,
  satisfaction.faq,
];

type Survey = {
  /** Opens the survey if it is due: a second later, so that what was asked for is seen first. */
  offer: (delay?: number) => void;
  /** For the last button of a journey: the survey if it is due, and the end in any case. */
  finish: () => void;
  /** To be drawn by the screen. */
  survey: ReactNode;
};

/**
 * Asks the member how a journey went, and counts the time that it takes from here on. `onEnd` runs
 * once the survey is over, thanks included.
 */
export function useSurvey(journey: CsatJourney, onEnd?: () => void): Survey {
  const sheet = useRef<BottomSheetHandle>(null);
  const isFinishing = useRef(false);

  useEffect(() => {
    if (withoutClock.includes(journey)) return;
    SatisfactionHelper.getInstance().startBrowseDurationCounting();
  }, [journey]);

  const isDue = () =>
    SatisfactionHelper.getInstance()
      .isSatisfactionActivated(journey)
      .catch(() => false);

  async function open() {
    const opens = await isDue();
    if (opens) sheet.current?.open();
    return opens;
  }

  function end() {
    onEnd?.();
    // A second tap on the last button may still come while its screen slides away.
    setTimeout(() => {
      isFinishing.current = false;
    }, slideDuration);
  }

  function rate(rating: number, comment: string | null) {
    const helper = SatisfactionHelper.getInstance();
    return helper.satisfactionRateApi(journey, rating, helper.csatBrowseDuration, comment);
  }

  function refuse() {
    const helper = SatisfactionHelper.getInstance();
    helper.stopCountDown();
    return helper.cancelSatisfaction(journey);
  }

  return {
    offer: (delay = 1000) => {
      setTimeout(open, delay);
    },
    finish: async () => {
      if (isFinishing.current) return;
      isFinishing.current = true;
      if (!(await open())) end();
    },
    survey: (
      <CsatView
        refRBSheet={sheet}
        browse={journey}
        rate={rate}
        refuse={refuse}
        sendRating={() => sheet.current?.isVisible() && sheet.current.close()}
        goback={end}
      />
    ),
  };
}
