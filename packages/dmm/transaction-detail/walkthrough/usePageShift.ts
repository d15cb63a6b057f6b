import { type BoxHandle, useSafeAreaInsets, useScreenDimensions } from '@component-factory/base';
import { clamp, noop } from 'es-toolkit';
import { type RefObject, useEffect, useRef, useState } from 'react';

/** What is left free below the part that is explained: an edge, or room for its card. */
const EDGE = 24;
const CARD = 200;

interface Explained {
  boxRef?: RefObject<BoxHandle | null>;
  isCardBelow: boolean;
}

/** How far the page, which doesn't scroll, has to move up to show what the tour explains. */
export const usePageShift = ({ boxRef, isCardBelow }: Explained) => {
  const pageRef = useRef<BoxHandle>(null);
  const { height } = useScreenDimensions();
  const { top, bottom } = useSafeAreaInsets();
  const [shift, setShift] = useState(0);

  const inSight = height - top - bottom - (isCardBelow ? CARD : EDGE);
  useEffect(() => {
    let isWaiting = true;
    const move = async () => {
      if (!boxRef?.current || !pageRef.current) return;
      const [box, page] = await Promise.all([boxRef.current.measure(), pageRef.current.measure()]);
      const start = box.pageY - page.pageY;
      if (isWaiting) setShift(clamp(start + box.height - inSight, 0, start));
    };
    move().catch(noop); // the page has gone
    return () => {
      isWaiting = false;
    };
  }, [boxRef, inSight]);
  return { pageRef, shift: boxRef ? shift : 0 };
};
