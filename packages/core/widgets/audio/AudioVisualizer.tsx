import { Box, type ColorValue, useSpringValueReaction } from '@component-factory/base';
import { range } from 'es-toolkit';

const MIN_BAR_HEIGHT = 4;

export type AudioVisualizerProps = {
  /** The level that all bars follow; 1 shows them in their own heights. */
  value: number;
  /** Unless it is "running" the bars rest. */
  playState?: string;
  /** Rounded to whole runs. */
  numberOfBars?: number;
  barColor?: ColorValue;
};

/** A voice as a row of bars, which rise and fall twice. */
export const AudioVisualizer = ({ value, playState = 'running', numberOfBars = 40, barColor = 'color_02.100' }: AudioVisualizerProps) => {
  const level = useSpringValueReaction(value);
  const rising = range(Math.round(numberOfBars / 4));
  const wave = [...rising, ...rising.toReversed()];
  return (
    <Box styles={{ width: '100%', height: 50, alignItems: 'center', justifyContent: 'center' }}>
      {[...wave, ...wave].map((rank, index) => (
        <Box.Animated
          // oxlint-disable-next-line react/no-array-index-key -- a bar is its place
          key={index}
          sx={{ width: 4, maxHeight: '100%', ml: 4, br: 2, bg: barColor }}
          style={{ height: playState === 'running' ? level.to([0, 1], [0, MIN_BAR_HEIGHT + rank]) : MIN_BAR_HEIGHT }}
        />
      ))}
    </Box>
  );
};
