import { useEffect, useEffectEvent, useState } from 'react';

type StepsOptions = { visible: boolean; duration: number; onAnimationEnd?: () => void };

/** What of a callout is there: first its highlighted element, then the rest. A change of mind starts from what is there. */
export const useCalloutSteps = ({ visible, duration, onAnimationEnd }: StepsOptions) => {
  const [step, setStep] = useState<'closed' | 'highlighted' | 'shown'>('closed');
  const end = useEffectEvent(() => {
    onAnimationEnd?.();
    setStep('closed');
  });
  useEffect(() => {
    const highlight = () => setStep((latest) => (latest === 'closed' ? 'highlighted' : latest));
    const timers = visible
      ? [setTimeout(highlight, duration / 2), setTimeout(() => setStep('shown'), duration)]
      : [setTimeout(() => end(), duration)];
    return () => timers.forEach((timer) => clearTimeout(timer));
  }, [visible, duration]);

  const isThere = step !== 'closed';
  return { isMounted: visible || isThere, isHighlighted: visible && isThere, isShown: visible && step === 'shown' };
};
