import {
  Box,
  type ControlState,
  type ControlSurface,
  type ElementSizeKey,
  toBinary,
  useColorToken,
  useSpring,
  withTheme,
  type WithTheme,
} from '@component-factory/base';
import { getLongLineRotate, getLongLineStyles, getShortLineStyles, LINE_STROKE_WIDTH, SHORT_LINE_ROTATE } from './strokes.ts';

export type AnimatedCheckMarkProps = {
  checkboxSize: ElementSizeKey;
  checked: boolean;
  /** Draws a dash in place of the check. */
  partially: boolean;
  colorState: ControlState;
  surface: ControlSurface;
};

const EMPTY_TO_DRAWN = ['0%', '100%'] as const;

const Mark = ({
  theme: { checkbox },
  checkboxSize,
  checked,
  partially,
  colorState,
  surface,
}: AnimatedCheckMarkProps & { theme: WithTheme<'checkbox'> }) => {
  const toColor = useColorToken();
  const side = checkbox.sizes[checkboxSize].marker.size;
  const isDrawn = checked || partially;
  const isFull = checked && !partially;
  const { height, ...place } = getLongLineStyles(side, partially);
  const half = checkbox.animationDuration / 2;
  const { short, long, rotate, ...placed } = useSpring({
    to: { ...place, rotate: getLongLineRotate(isFull), short: toBinary(isFull), long: toBinary(isDrawn) },
    config: { duration: half },
    delay: (key) => (key === 'long' ? half : 0),
  });
  const { color } = checkbox.colors[isDrawn ? 'checked' : 'unchecked'][surface][colorState];
  const bar = { height: '100%', borderRadius: LINE_STROKE_WIDTH, backgroundColor: toColor(color) } as const;
  const shortStroke = { ...getShortLineStyles(side), transform: `rotate(${SHORT_LINE_ROTATE})`, transformOrigin: 'right center' };
  return (
    <Box styles={{ position: 'relative', width: side, height: side }}>
      <Box styles={{ position: 'absolute', ...shortStroke }}>
        <Box.Animated styles={bar} style={{ width: short.to([0, 1], EMPTY_TO_DRAWN) }} />
      </Box>
      <Box.Animated
        styles={{ position: 'absolute', height, transformOrigin: 'left center' }}
        style={{ ...placed, transform: [{ rotate }] }}
      >
        <Box.Animated styles={bar} style={{ width: long.to([0, 1], EMPTY_TO_DRAWN) }} />
      </Box.Animated>
    </Box>
  );
};

/** A check that is drawn stroke by stroke. */
export const AnimatedCheckMark = withTheme('checkbox')(Mark);
