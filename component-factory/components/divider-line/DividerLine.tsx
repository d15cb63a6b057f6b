/*
 * Draws a line as a themed box: both sides start as thick as the stroke, and the one along the
 * direction is then stretched to the length. Without a colour of its own it takes that of its
 * surface.
 */
import { Box, type ColorValue, type DividerLineSurface, type StyleRecord, withTheme, type WithTheme } from '@component-factory/base';

export type DividerLineProps = {
  /** Anything but "horizontal" is vertical. */
  direction?: 'horizontal' | 'vertical' | (string & {});
  /** The line's length. */
  size?: number | string;
  /**
   * Wins over `surface`.
   */
  backgroundColor?: ColorValue;
  surface?: DividerLineSurface;
  margin?: StyleRecord['margin'];
};

const Line = ({
  theme,
  direction = 'horizontal',
  size,
  surface = 'onDefault',
  backgroundColor,
  margin,
}: DividerLineProps & { theme: WithTheme<'dividerLine'> }) => {
  const { strokeWidth, surfaces } = theme.dividerLine;
  // An empty text counts as no size and fills the parent; 0 is kept as a length of 0.
  const length = size === '' || size === undefined ? '100%' : size;
  return (
    <Box
      styles={{ margin, width: strokeWidth, height: strokeWidth, [direction === 'horizontal' ? 'width' : 'height']: length }}
      sx={{ bg: backgroundColor ?? surfaces[surface].bg }}
    />
  );
};

/** A hairline between neighbours. */
export const DividerLine = withTheme('dividerLine')(Line);
