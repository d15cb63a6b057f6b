import { easings, type SpringValue, toBinary, useHandler, useSpringValue } from '@component-factory/base';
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

  /** Whether the layers are still there when they have come to rest. */
  const move = async (isOpen: boolean): Promise<boolean> => {
    const times = durations[isOpen ? 'visible' : 'hidden'];
    const start = async (layer: SpringValue, duration: number) =>
      (await layer.start({ to: toBinary(isOpen), config: { duration, easing: easings.easeInOutQuad } })).finished;
    const moveApp = () => start(firstLayer, times.firstLayer);
    const moveSheet = () => start(secondLayer, times.secondLayer);
    return isOpen ? (await moveApp()) && moveSheet() : (await moveSheet()) && moveApp();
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
