import { createContext, use, useEffect } from 'react';
import { useSameHandler } from '../../hooks/useSameHandler';

export const StepBack = createContext<(step?: () => void) => void>(() => {});

/** While a sheet shows a further step, sending it away leads back to the step before, and nothing written there is lost. */
export function useStepBack(isFurther: boolean, step: () => void) {
  const setStep = use(StepBack);
  const stepBack = useSameHandler(step);
  useEffect(() => {
    if (!isFurther) return;
    setStep(stepBack);
    return () => setStep(undefined);
  }, [isFurther, setStep, stepBack]);
}
