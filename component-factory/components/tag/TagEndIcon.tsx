/*
 * Draws the icon at a tag's end inside a centred wrapper, both styled from the surrounding tag.
 * The caller's props beat the theme's look, and a given icon is merged over the theme's close
 * icon.
 */
import { Box, type ColorValue, type TagMeasures, withTheme, type WithTheme } from '@component-factory/base';
import { ComposedElement, type ComposedElementProps } from '#composed-element/index.ts';
import { useTagLook } from './TagContext.ts';

export type TagEndIconProps = ComposedElementProps & { wrapperBackgroundColor?: ColorValue };

const Icon = ({ theme, wrapperBackgroundColor, icon, ...props }: TagEndIconProps & { theme: WithTheme<'tag'> }) => {
  const { measures, colors } = useTagLook(theme);
  // Without measures this falls back to an empty look, so wrapperSx and look.size are simply
  // undefined.
  const { wrapperSx, ...look }: Partial<TagMeasures['endIcon']> = measures?.endIcon ?? {};
  const { fill, wrapperBackgroundColor: usual } = colors.endIcon;
  // The caller's background comes first; if neither exists, bg is left out of sx.
  const bg = wrapperBackgroundColor ?? usual;
  return (
    <Box styles={{ alignItems: 'center', justifyContent: 'center' }} sx={{ ...wrapperSx, ...(bg && { bg }), br: look.size }}>
      <ComposedElement {...look} fill={fill} {...props} icon={{ source: theme.tag.closeIconSource, ...icon }} />
    </Box>
  );
};

/** The icon after the label; a cross unless the caller gives another. */
export const TagEndIcon = withTheme('tag')(Icon);
