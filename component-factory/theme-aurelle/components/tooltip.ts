/*
 * Sets the tooltip's arrow, trigger icon, typography and spacing, with a width from 220 up to the
 * mobileLarge breakpoint. The variant map pairs light with dark, dark with light, and neutral with
 * dark.
 */
import { MediaBreakpoints, type TooltipRecord, tooltipVariants } from '@component-factory/base/theme';
import { TooltipArrow, TooltipIcon } from '@component-factory/icons/aurelle';

export const TooltipTheme: TooltipRecord = {
  indicator: { element: TooltipArrow.Fill, size: 'xxSmall' },
  container: { radius: 'xxxSmall', minWidth: 220, maxWidth: MediaBreakpoints.mobileLarge, padding: 's8', gap: 's4' },
  trigger: { icon: TooltipIcon.Fill, size: 'xxSmall', backgroundColor: 'color_01', foregroundColor: 'color_01.400' },
  title: { fontSize: 'size100', fontWeight: 'strong' },
  description: { fontSize: 'size80', fontWeight: 'base' },
  variant: tooltipVariants('s5', { light: 'dark', dark: 'light', neutral: 'dark' }),
};
