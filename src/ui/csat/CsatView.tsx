import { type Ref, useEffect, useEffectEvent, useRef, useState } from 'react';
import type { CsatJourney } from '../../core/server/records/surveys';
import { SatisfactionHelper } from '../../core/services/SatisfactionHelper';
import { satisfaction } from '../../core/tables/satisfaction';
import { moderateScale, verticalScale } from '../../core/theme/windowDimensions';
import { BottomSheet, type BottomSheetHandle } from '../bottomSheet/BottomSheet';
import { Csat } from './Csat';
import { CsatThanking } from './CsatThanking';

export type CsatViewProps = {
  /** Receives the handle that opens the survey. */
  refRBSheet: Ref<BottomSheetHandle>;
  /** Runs at every end of the survey: closes the sheet if it is still visible, then goes on. */
  sendRating: () => void;
  /** The journey that the member is asked about. */
  browse: CsatJourney;
  /** Leaves the screen; not given where the member stays. */
  goback?: () => void;
};

/** Milliseconds after the answer was sent. */
const thanksDelay = 300;
const thanksEnd = 4000;

/** Asks the member how a journey went, and thanks for the answer. */
export function CsatView({ refRBSheet, sendRating, browse, goback }: CsatViewProps) {
  const thanks = useRef<BottomSheetHandle>(null);
  const [isThanking, setThanking] = useState(false);
  const hasGoneBack = useRef(false);

  /** Each end of the survey asks for it; the first one is enough. */
  function goBackOnce() {
    if (hasGoneBack.current) return;
    hasGoneBack.current = true;
    goback?.();
  }

  /** A closed survey counts as a refusal, answered or not: it is not offered again so soon. */
  async function onSurveyClosed() {
    sendRating();
    const helper = SatisfactionHelper.getInstance();
    helper.stopCountDown();
    try {
      await helper.cancelSatisfaction(browse);
      goBackOnce();
    } catch {
      // Could not be counted: the member leaves the screen by its own way.
    }
  }

  const endThanks = useEffectEvent(() => {
    setThanking(false);
    thanks.current?.close();
    goBackOnce();
  });

  useEffect(() => {
    if (!isThanking) return;
    const delay = browse === satisfaction.createPec ? 0 : thanksDelay;
    const opening = setTimeout(() => thanks.current?.open(), delay);
    const closing = setTimeout(endThanks, thanksEnd);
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
        <Csat
          browse={browse}
          onShown={() => {
            hasGoneBack.current = false;
          }}
          sendRating={sendRating}
          goback={goBackOnce}
          openThanking={() => setThanking(true)}
        />
      </BottomSheet>
      <CsatThanking reference={thanks} onClose={goBackOnce} />
    </>
  );
}
