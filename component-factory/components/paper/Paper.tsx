import { absoluteFillStyle, Box, type BoxProps, n, type ShadowName, withTheme, type WithTheme } from '@component-factory/base';
import { LinearGradient } from '#linear-gradient/index.ts';
import { ColorTag } from './ColorTag.tsx';
import type { PaperContentProps, PaperProps } from './types.ts';

type Themed<P> = P & { theme: WithTheme<'paper'> };

const Surface = ({
  theme: { paper },
  radius = 'micro',
  borderStyle = 'none',
  borderColor,
  backgroundColor,
  gradient,
  spacing,
  shadow,
  boxRef,
  layout,
  children,
  ...styles
}: Themed<PaperContentProps> & { shadow?: ShadowName; boxRef?: BoxProps['ref'] }) => {
  const edge = paper.edges[radius];
  return (
    <Box
      ref={boxRef}
      styles={{ ...paper.base, ...edge, ...paper.borders[borderStyle], ...styles, ...layout }}
      sx={{ shadow, borderColor, ...spacing, bg: gradient ? undefined : backgroundColor }}
    >
      {gradient && <LinearGradient {...gradient} style={{ ...absoluteFillStyle, ...edge, ...gradient.style }} />}
      {children}
    </Box>
  );
};

const ThemedPaper = ({
  elevation,
  colorTag,
  tagSize,
  scale: _scale,
  transition: _transition,
  ref,
  children,
  ...surface
}: Themed<PaperProps>) => {
  const { edges, borders, colorTag: tags } = surface.theme.paper;
  const { radius = 'micro', borderStyle = 'none' } = surface;
  return (
    <Surface {...surface} boxRef={ref} shadow={elevation ? (`shadow_0${elevation}` as ShadowName) : undefined}>
      {children}
      {colorTag && (
        <ColorTag
          color={colorTag}
          width={tagSize ?? tags[radius].width}
          radius={edges[radius].borderRadius}
          border={n(borders[borderStyle].border)}
        />
      )}
    </Surface>
  );
};

/** The surface of a paper alone. */
export const PaperContent = withTheme('paper')(Surface);
/** The surface of cards. */
export const Paper = withTheme('paper')(ThemedPaper);
