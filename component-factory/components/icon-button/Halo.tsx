import { Box, type PlainColor, toBinary, useSpringValue, useValueChangeReaction } from '@component-factory/base';

type HaloProps = {
  isShown: boolean;
  /** Fades in when it is first drawn. */
  appears: boolean;
  side: number;
  color: PlainColor;
  scale: number;
  duration: number;
};

/** The disc behind a button that is touched or selected. */
export const Halo = ({ isShown, appears, side, color, scale, duration }: HaloProps) => {
  const opacity = useSpringValue(toBinary(!appears), { config: { duration } });
  useValueChangeReaction(isShown, () => void opacity.start({ to: toBinary(isShown) }), { onMount: appears });
  return (
    <Box.Animated
      styles={{ position: 'absolute', top: 0, left: 0, width: side, height: side, borderRadius: side / 2, backgroundColor: color }}
      style={{ opacity, transform: [{ scale }] }}
    />
  );
};
