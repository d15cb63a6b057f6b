/*
 * Draws the count on an icon button, with the theme deciding by size and shape how much of it can
 * be read. The shape is settled first, from the quantity and the size, and then selects both the
 * styles and the kind of content.
 */
import { Box, type ElementSizeKey, type IconButtonBadgeShape, type IconButtonRecord } from '@component-factory/base';
import { Typography } from '#typography/index.ts';

type BadgeProps = { theme: IconButtonRecord['badge']; quantity: number; size: ElementSizeKey };

const contentOf = ({ theme: { config }, quantity, size }: BadgeProps, shape: IconButtonBadgeShape) => {
  // Blank sizes are tested first, so a size that is also listed as dotted still shows nothing.
  if (config.blankContent.includes(size)) return undefined;
  return config.dottedContent[shape]?.includes(size) ? '..' : quantity;
};

/** The number at the top of an icon button. */
export const Badge = (props: BadgeProps) => {
  const { theme, quantity, size } = props;
  // At xSmall 9 stays rounded and 10 is flattened; at other sizes the change comes between 99 and
  // 100.
  const shape = quantity > 99 || (size === 'xSmall' && quantity > 9) ? 'flattened' : 'rounded';
  const look = theme.sizes[size]?.[shape];
  return (
    <Box styles={{ ...theme.styles.default, ...theme.styles[shape], ...look?.container }}>
      <Typography {...look?.content} styles={{ alignSelf: 'center' }}>
        {contentOf(props, shape)}
      </Typography>
    </Box>
  );
};
