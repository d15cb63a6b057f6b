import { useSpringValue, useValueChangeReaction } from '@component-factory/base';

type Timing = { duration: number; delay?: number };

/** The opacity of a layer that comes and goes. */
export const useFade = (isShown: boolean, { duration, delay }: Timing) => {
  const opacity = useSpringValue(isShown ? 1 : 0);
  useValueChangeReaction(isShown, () => void opacity.start({ to: isShown ? 1 : 0, delay, config: { duration } }));
  return opacity;
};
