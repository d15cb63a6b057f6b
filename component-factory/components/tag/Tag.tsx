/*
 * Draws the box of a tag and hands its look to the parts inside. Props that the caller omits are
 * filled from the theme's defaults, and the result goes both into the box's own style and into the
 * context that the parts read.
 */
import { Box, type BoxProps, type SxColor, withTheme, type WithTheme } from '@component-factory/base';
import { useMemo } from 'react';
import { nearestSize } from '#look/index.ts';
import { TagContext, type TagContextValue } from './TagContext.ts';

export type TagProps = Partial<TagContextValue> &
  Pick<BoxProps, 'onPress' | 'disabled' | 'accessibility' | 'testID' | 'styles' | 'children'> & {
    /** Replaces the background of the appearance. */
    backgroundColor?: SxColor;
  };

const Container = ({ theme, rounded, size, appearance, shade, backgroundColor, ...props }: TagProps & { theme: WithTheme<'tag'> }) => {
  const { tag, core } = theme;
  // Kept stable between renders, since a new object here would make the parts that read the
  // context render again.
  const context = useMemo(
    () => ({
      rounded,
      size: size ?? tag.defaults.size,
      appearance: appearance ?? tag.defaults.appearance,
      shade: shade ?? tag.defaults.shade,
    }),
    [tag, rounded, size, appearance, shade],
  );
  // Spread after height in sx, so a height among these measures wins; without measures the size
  // itself stays the height.
  const measures = nearestSize(tag.size, context.size)?.container;
  return (
    <Box
      {...props}
      hitSlop={props.onPress && core.elementSize[context.size].touchTarget}
      accessibility={props.onPress ? { accessibilityRole: 'button', ...props.accessibility } : props.accessibility}
      styles={{ alignItems: 'center', justifyContent: 'center', ...props.styles }}
      sx={{
        height: context.size,
        ...measures,
        ...(rounded && { br: 'full' }),
        bg: backgroundColor ?? tag.appearance[context.shade][context.appearance].backgroundColor,
      }}
    >
      <TagContext value={context}>{props.children}</TagContext>
    </Box>
  );
};

/** A small coloured label, made of its parts. */
export const TagContainer = withTheme('tag')(Container);
