import { Box, type SegmentedControlRecord, type SxRecord, useSpring } from '@component-factory/base';

export type Place = { x: number; width: number };
type HighlightProps = { place: Place; animation: SegmentedControlRecord['animation']; sx: SxRecord };

/** What lies under the active option, and slides to the next. */
export const Highlight = ({ place: { x, width }, animation, sx }: HighlightProps) => {
  const springs = useSpring({ to: { x, width }, config: animation });
  return (
    <Box.Animated
      styles={{ position: 'absolute', left: 0, height: '100%' }}
      sx={sx}
      style={{ width: springs.width, transform: [{ translateX: springs.x }] }}
    />
  );
};
