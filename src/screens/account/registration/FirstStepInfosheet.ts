import { scale } from '../../../core/theme/windowDimensions';
import type { HelpSheet } from '../kit/page/StepCard';

/** Where the numbers of a membership are found. */
export const FirstStepInfosheet: HelpSheet = {
  title: 'sign-up-first-step-info-sheet-title',
  texts: [
    ['text', 'sign-up-first-step-info-sheet-first-line'],
    ['heading', 'sign-up-first-step-info-sheet-first-option'],
    ['text', 'sign-up-first-step-info-sheet-first-option-info-text'],
    ['heading', 'sign-up-first-step-info-sheet-second-option'],
    ['text', 'sign-up-first-step-info-sheet-second-option-info-text'],
  ],
  height: scale(476),
};
