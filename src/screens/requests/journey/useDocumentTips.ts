import { useEffect, useState } from 'react';
import { type TextKey, translate } from '../../../core/i18n/translate';
import type { DocumentSlot } from '../../../core/uploads/records';

/** Of both document cards. */
type TipProps = {
  toolTipVisible?: boolean;
  setToolTipVisible?: () => void;
  tooltipTitle?: string;
  tooltipDescription?: string;
};

const delay = 3_000;
const lifetime = 15_000;

/** Shows once, a while after `starts` was first true. */
function useTip(starts: boolean, title: TextKey, description: TextKey): TipProps {
  const [hasStarted, setStarted] = useState(starts);
  const [isVisible, setVisible] = useState(false);
  if (starts && !hasStarted) setStarted(true);

  useEffect(() => {
    if (!hasStarted) return;
    const show = setTimeout(() => setVisible(true), delay);
    const hide = setTimeout(() => setVisible(false), delay + lifetime);
    return () => {
      clearTimeout(show);
      clearTimeout(hide);
    };
  }, [hasStarted]);

  return {
    toolTipVisible: isVisible,
    setToolTipVisible: () => setVisible(false),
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
  const first = useTip(
    true,
    'create_pec_first_tooltip_info_title',
    'create_pec_first_tooltip_info_decription',
  );
  const fourth = useTip(
    files.length === 1 && !files[0]!.inProgress,
    'create_pec_second_tooltip_info_title',
    'create_pec_second_tooltip_info_decription',
  );
  return (position) => (position === 0 ? first : position === 3 ? fourth : {});
}
