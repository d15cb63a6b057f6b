import {
  absoluteFillStyle,
  type BaseCardAppearance,
  Box,
  type ColorValue,
  Image,
  type ImageSource,
  type StyleRecord,
  useColorToken,
  useThemeBorderRadius,
  type WithTheme,
  withTheme,
} from '@component-factory/base';
import type { ReactNode } from 'react';
import { Sticker } from '#floating/index.ts';
import { Paper, type PaperProps } from '#paper/index.ts';

export type BaseCardProps = Omit<PaperProps, 'backgroundColor' | 'backgroundImage' | 'colorTag' | 'tagSize' | 'ref'> & {
  appearance?: BaseCardAppearance;
  /** Wins over that of the appearance; a gradient wins over both. */
  backgroundColor?: ColorValue;
  /** A colour bar along the left edge, in the theme's colour or in the one given. */
  feedbackBar?: boolean | ColorValue;
  feedbackBarSize?: number;
  /** Covers the card behind its content. */
  backgroundImage?: ImageSource;
  /** A node pinned across an edge of the card. */
  floatingContent?: { placement?: 'top' | 'bottom'; content?: ReactNode; containerStyles?: StyleRecord };
  onPress?: () => void;
  /** For web pages only. */
  web?: object;
};

const FULL = { width: '100%', height: '100%' } as const;
const FILLING = { ...FULL, preserveAspectRatio: 'xMidYMid slice' };

/** A share of the parent is taken once, by the outermost box; the boxes in it are as large as that. */
const fill = (length: StyleRecord['width']) => (typeof length === 'string' && length.endsWith('%') ? '100%' : length);

/** The design system's card. */
export const BaseCard = withTheme('baseCard')(({
  theme: { baseCard },
  appearance = 'primary',
  backgroundColor,
  feedbackBar = false,
  feedbackBarSize,
  backgroundImage,
  floatingContent,
  onPress,
  web: _web,
  elevation = 1,
  radius,
  borderStyle,
  borderColor,
  borderWidth,
  children,
  ...surface
}: BaseCardProps & { theme: WithTheme<'baseCard'> }) => {
  const resolve = useColorToken();
  const corner = radius || 'xxxSmall';
  const cornerRadius = useThemeBorderRadius()[corner];
  const barColor = feedbackBar === true ? baseCard.base.colorTag : feedbackBar || undefined;
  const { width, height, minWidth, minHeight, maxWidth, maxHeight } = surface;
  const innerSize = {
    width: fill(width),
    height: fill(height),
    minWidth: fill(minWidth),
    minHeight: fill(minHeight),
    maxWidth: fill(maxWidth),
    maxHeight: fill(maxHeight),
  };

  const paper = (
    <Paper
      {...surface}
      {...innerSize}
      elevation={elevation}
      radius={corner}
      borderStyle={borderStyle}
      {...(borderStyle === 'none' ? { borderWidth: 0 } : { borderColor, borderWidth })}
      backgroundColor={backgroundColor || baseCard.appearances[appearance]}
      colorTag={resolve(barColor)}
      tagSize={feedbackBarSize}
    >
      {backgroundImage && (
        <Box styles={{ ...absoluteFillStyle, borderRadius: cornerRadius, overflow: 'hidden' }}>
          <Image source={backgroundImage} resizeMode="cover" styles={FULL} svgProps={FILLING} />
        </Box>
      )}
      {children}
    </Paper>
  );
  return (
    <Box
      styles={{ justifyContent: 'center', width, height, minWidth, minHeight, maxWidth, maxHeight }}
      onPress={onPress}
      accessibility={onPress && { accessibilityRole: 'button' }}
    >
      {floatingContent ? (
        <Sticker
          position={floatingContent.placement}
          content={floatingContent.content}
          styles={floatingContent.containerStyles}
          {...innerSize}
        >
          {paper}
        </Sticker>
      ) : (
        paper
      )}
    </Box>
  );
});
