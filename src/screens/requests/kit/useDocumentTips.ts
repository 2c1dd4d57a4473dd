import { use, useEffect, useState } from 'react';
import { type TextKey, translate } from '../../../core/i18n/translate';
import type { DocumentSlot } from '../../../core/uploads/records';
import { ScreensCovered } from '../../../ui/layer/LayerHost';

/** Of both document cards. */
type TipProps = {
  toolTipVisible?: boolean;
  setToolTipVisible?: () => void;
  tooltipTitle?: string;
  tooltipDescription?: string;
};

/** Each tip goes through these once. */
type Phase = 'idle' | 'started' | 'due' | 'shown' | 'over';

/** Milliseconds that a phase lasts, and what follows. */
const timed: Partial<Record<Phase, [time: number, next: Phase]>> = {
  started: [3_000, 'due'],
  shown: [15_000, 'over'],
};

function useTip(starts: boolean, canShow: boolean, title: TextKey, description: TextKey): TipProps {
  const [phase, setPhase] = useState<Phase>('idle');
  if (phase === 'idle' && starts) setPhase('started');
  if (phase === 'due' && canShow) setPhase('shown');

  useEffect(() => {
    const [time, next] = timed[phase] ?? [];
    if (!next) return;
    const timer = setTimeout(() => setPhase(next), time);
    return () => clearTimeout(timer);
  }, [phase]);

  return {
    toolTipVisible: phase === 'shown',
    setToolTipVisible: () => setPhase('over'),
    tooltipTitle: translate(title),
    tooltipDescription: translate(description),
  };
}

/**
 * The two bubbles of a prior approval's documents: the first card has one from the start, the fourth
 * one once the card before it has its file. Gives the props of the card at a position.
 */
export function useDocumentTips(slots: readonly DocumentSlot[]): (position: number) => TipProps {
  const files = slots[2]?.files ?? [];
  // A sheet or a pop-up hides the cards: their bubbles wait until it has gone.
  const isFree = !use(ScreensCovered);
  const first = useTip(
    true,
    isFree,
    'create_pec_first_tooltip_info_title',
    'create_pec_first_tooltip_info_decription',
  );
  const fourth = useTip(
    files.length === 1 && files[0]!.state === 'uploaded',
    isFree || first.toolTipVisible === true,
    'create_pec_second_tooltip_info_title',
    'create_pec_second_tooltip_info_decription',
  );
  return (position) => (position === 0 ? first : position === 3 ? fourth : {});
}
