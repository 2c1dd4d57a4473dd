import { type RefObject, useRef } from 'react';
import { pop } from '../../../core/navigation/navigate';
import type { BenifitRecord } from '../../../ui/beneficiaries/reorderBenifits';
import type { BottomSheetHandle } from '../../../ui/bottomSheet/BottomSheet';

/** What it needs of a journey whose first step is "benifit". */
type Journey = {
  step: string;
  form: { selectedBenifit: BenifitRecord | null };
  onChange: (field: 'selectedBenifit', value: BenifitRecord | null) => void;
  back: () => void;
};

type BenifitChoice = {
  /** Of `BenifitSheet`. */
  sheet: RefObject<BottomSheetHandle | null>;
  selectBenifit: (benifit: BenifitRecord) => void;
  /** What the arrow does: the choice goes first, then the screen. */
  previousStep: () => void;
};

/** The step in which the member says for whom he asks. A sheet wants it confirmed. */
export function useBenifitChoice(journey: Journey, componentId: string): BenifitChoice {
  const { step, form, onChange, back } = journey;
  const sheet = useRef<BottomSheetHandle>(null);
  return {
    sheet,
    selectBenifit(benifit) {
      onChange('selectedBenifit', benifit);
      sheet.current?.open();
    },
    previousStep() {
      if (!form.selectedBenifit) pop(componentId);
      else if (step === 'benifit') onChange('selectedBenifit', null);
      else back();
    },
  };
}
