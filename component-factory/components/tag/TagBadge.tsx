/*
 * Draws a number badge in the colours and measures of the tag around it. The caller's props are
 * spread last, so they win over both.
 */
import { withTheme, type WithTheme } from '@component-factory/base';
import { Badge, type BadgeNumberProps } from '#badge/index.ts';
import { useTagLook } from './TagContext.ts';

const Count = ({ theme, ...props }: BadgeNumberProps & { theme: WithTheme<'tag'> }) => {
  const { measures, colors } = useTagLook(theme);
  return <Badge.Number accessibilityLabel={props.label} {...colors.badge} {...measures?.badge} {...props} />;
};

export const TagBadge = withTheme('tag')(Count);
