import { useState } from 'react';
import { pop } from '../../../../core/navigation/navigate';

/** Which step of a flow shows, and the way back. A step with none before it closes the screen. */
export function useSteps<Step extends string>(
  componentId: string,
  first: Step,
  stepBefore: Partial<Record<Step, Step>>,
) {
  const [step, setStep] = useState(first);

  function goBack() {
    const before = stepBefore[step];
    if (before) setStep(before);
    else pop(componentId);
  }

  return { step, setStep, goBack };
}
