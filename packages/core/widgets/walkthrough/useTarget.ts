import type { BoxHandle } from '@component-factory/base';
import { type RefObject, useEffect, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import type { WalkthroughStep } from './WalkthroughStep.ts';

export type Target = { top: number; left: number; width: number; height: number };

const measure = async (target: WalkthroughStep['boxRef'], frame: RefObject<BoxHandle | null>): Promise<Target | undefined> => {
  if (!target?.current || !frame.current) return undefined;
  const [{ pageX, pageY, width, height }, origin] = await Promise.all([target.current.measure(), frame.current.measure()]);
  return { top: pageY - origin.pageY, left: pageX - origin.pageX, width, height };
};

/** Where a step's target stands in the tour's frame, once that is known. It's looked for again when the phone is turned. */
export const useTarget = ({ boxRef }: WalkthroughStep, frame: RefObject<BoxHandle | null>) => {
  const { width, height } = useWindowDimensions();
  const [found, setFound] = useState<{ target?: Target }>();
  useEffect(() => {
    let isWaiting = true;
    const tell = (target?: Target) => isWaiting && setFound({ target });
    measure(boxRef, frame).then(tell, () => tell()); // it may have gone
    return () => {
      isWaiting = false;
    };
  }, [boxRef, frame, width, height]);
  return found;
};
