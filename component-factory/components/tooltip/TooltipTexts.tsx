import { Text, withTheme, type WithTheme } from '@component-factory/base';
import type { ComponentProps } from 'react';

type TextProps = ComponentProps<typeof Text> & { theme: WithTheme<'tooltip'> };

/** Text in the look of the theme's record of that name. */
const createTooltipText = (part: 'title' | 'description', displayName: string) => {
  const TooltipText = withTheme('tooltip')<TextProps>(({ theme, ...props }) =>
    props.children ? <Text {...theme.tooltip[part]} {...props} /> : null,
  );
  return Object.assign(TooltipText, { displayName });
};
export const TooltipTitle = createTooltipText('title', 'Tooltip.Title');
export const TooltipDescription = createTooltipText('description', 'Tooltip.Description');
