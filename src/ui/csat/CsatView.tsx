import { type Ref, useEffect, useRef, useState } from 'react';
import type { CsatJourney } from '../../core/server/records/surveys';
import { satisfaction } from '../../core/tables/satisfaction';
import { moderateScale, verticalScale } from '../../core/theme/windowDimensions';
import { BottomSheet, type BottomSheetHandle } from '../bottomSheet/BottomSheet';
import { Csat } from './Csat';
import { CsatThanking } from './CsatThanking';

export type CsatViewProps = {
  /** Receives the handle that opens the survey. */
  refRBSheet: Ref<BottomSheetHandle>;
  /** Runs at every end of the survey: closes the sheet if it is still visible. */
  sendRating: () => void;
  /** The journey that the member is asked about. */
  browse: CsatJourney;
  /** Sends the member's answer. */
  rate: (rating: number, comment: string | null) => Promise<void>;
  /** A closed survey counts as a refusal, answered or not: it is not offered again so soon. */
  refuse: () => Promise<void>;
  /** Runs once when all is over, thanks included. */
  goback?: () => void;
};

/** Milliseconds after the survey has closed. */
const thanksDelay = 300;
const thanksEnd = 4000;

/** Nobody is kept waiting for his thanks on a slow line. */
const patience = 3000;

const arrivesSoon = (answer: Promise<void>) =>
  Promise.race([
    answer.then(
      () => true,
      () => false,
    ),
    new Promise<false>((resolve) => setTimeout(() => resolve(false), patience)),
  ]);

/** Asks the member how a journey went, and thanks for the answer. */
export function CsatView(props: CsatViewProps) {
  const { refRBSheet, sendRating, browse, rate, refuse, goback } = props;
  const thanks = useRef<BottomSheetHandle>(null);
  const answer = useRef<Promise<boolean> | null>(null);
  const [isThanking, setThanking] = useState(false);

  /** However often it is asked for while the sheet slides away, one answer is sent. */
  function send(rating: number, comment: string | null) {
    if (answer.current) return;
    answer.current = arrivesSoon(rate(rating, comment));
    sendRating();
  }

  async function onSurveyClosed() {
    sendRating();
    await refuse().catch(() => undefined);
    const hasArrived = await answer.current;
    answer.current = null;
    if (hasArrived) setThanking(true);
    else goback?.();
  }

  useEffect(() => {
    if (!isThanking) return;
    const delay = browse === satisfaction.createPec ? 0 : thanksDelay;
    const opening = setTimeout(() => thanks.current?.open(), delay);
    const closing = setTimeout(() => thanks.current?.close(), thanksEnd);
    return () => {
      clearTimeout(opening);
      clearTimeout(closing);
    };
  }, [isThanking, browse]);

  return (
    <>
      <BottomSheet
        ref={refRBSheet}
        height={verticalScale(545)}
        openDuration={250}
        cornerRadius={moderateScale(12)}
        onClose={onSurveyClosed}
      >
        <Csat onSend={send} onRefuse={sendRating} />
      </BottomSheet>
      <CsatThanking
        reference={thanks}
        onClose={() => {
          setThanking(false);
          goback?.();
        }}
      />
    </>
  );
}
