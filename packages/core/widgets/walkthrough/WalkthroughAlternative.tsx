import { type Ref, useImperativeHandle } from 'react';
import { useWalkthroughAlternative } from './useWalkthroughAlternative.tsx';
import type { WalkthroughProps } from './WalkthroughLayer.tsx';

export type WalkthroughHandle = {
  show: () => void;
  hide: () => void;
  setCurrentStep: (index: number) => Promise<void>;
  hideElements: () => Promise<void>;
};

/** A tour that is written among a screen's elements, and draws nothing there. */
export const WalkthroughAlternative = ({ ref, ...props }: WalkthroughProps & { ref?: Ref<WalkthroughHandle> }) => {
  const { showWalkthrough, hideWalkthrough, setCurrentStep, hideElements } = useWalkthroughAlternative();
  useImperativeHandle(ref, () => ({ show: () => showWalkthrough(props), hide: hideWalkthrough, setCurrentStep, hideElements }));
  return null;
};
