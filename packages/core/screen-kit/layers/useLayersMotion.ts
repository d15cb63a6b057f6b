import { easings, useHandler, useSpringValue } from '@component-factory/base';
import { useState } from 'react';

type Options = {
  /** How long each layer moves, in milliseconds. */
  durations: Record<'visible' | 'hidden', { firstLayer: number; secondLayer: number }>;
  onShowEnd?: () => void;
  onCloseEnd?: () => void;
};

/**
 * Opens and closes a sheet over the app: first the app makes room, then the sheet comes, and back the other way round.
 * A wish that comes while they move is carried out when they have come to rest; only the latest one counts.
 */
export const useLayersMotion = ({ durations, onShowEnd, onCloseEnd }: Options) => {
  const firstLayer = useSpringValue(0);
  const secondLayer = useSpringValue(0);
  const [phase, setPhase] = useState<'closed' | 'open' | 'closing'>('closed');
  const [motion] = useState({ isOpen: false, isWished: false, isMoving: false });

  const move = async (isOpen: boolean): Promise<boolean> => {
    const times = durations[isOpen ? 'visible' : 'hidden'];
    const moveLayer = async (layer: 'firstLayer' | 'secondLayer') => {
      const config = { duration: times[layer], easing: easings.easeInOutQuad };
      return (await { firstLayer, secondLayer }[layer].start({ to: isOpen ? 1 : 0, config })).finished;
    };
    return isOpen
      ? (await moveLayer('firstLayer')) && moveLayer('secondLayer')
      : (await moveLayer('secondLayer')) && moveLayer('firstLayer');
  };
  const tellEnd = useHandler((isOpen: boolean) => (isOpen ? onShowEnd?.() : onCloseEnd?.()));

  const follow = useHandler(async (): Promise<void> => {
    const isOpen = motion.isWished;
    if (motion.isMoving || motion.isOpen === isOpen) return;
    Object.assign(motion, { isOpen, isMoving: true });
    setPhase(isOpen ? 'open' : 'closing');
    const isThere = await move(isOpen);
    motion.isMoving = false;
    if (!isThere) return; // removed from the screen meanwhile
    if (motion.isWished !== isOpen) {
      void follow();
      return;
    }
    if (!isOpen) setPhase('closed');
    tellEnd(isOpen);
  });

  const wish = useHandler((isOpen: boolean) => {
    motion.isWished = isOpen;
    void follow();
  });
  return { firstLayer, secondLayer, phase, wish };
};
