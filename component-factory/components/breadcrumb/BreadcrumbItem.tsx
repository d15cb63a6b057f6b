import { Box, type BoxProps, useThemeComponents } from '@component-factory/base';
import { useControlStatus } from '#control-status/index.ts';
import { Typography } from '#typography/index.ts';

export type BreadcrumbEntry = Pick<BoxProps, 'onPress' | 'accessibility'> & { text: string };

/** One place of the trail. */
export const BreadcrumbItem = ({ item, current }: { item: BreadcrumbEntry; current: boolean }) => {
  const { breadcrumb } = useThemeComponents();
  if (!breadcrumb) throw new Error('Breadcrumb theme missing');
  const { status, handlers } = useControlStatus();
  const { text, onPress, accessibility } = item;
  const touched = status === 'default' ? 'default' : 'hit';
  return (
    <Box
      {...(onPress && { ...handlers, onPress, hitSlop: { top: 14, bottom: 14 } })}
      accessibility={{ accessibilityRole: onPress && 'link', ...accessibility }}
    >
      <Typography {...breadcrumb.status[current ? 'current' : touched].text}>{text}</Typography>
    </Box>
  );
};
