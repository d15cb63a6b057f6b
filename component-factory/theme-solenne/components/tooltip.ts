import { MediaBreakpoints, type TooltipRecord, tooltipVariants } from '@component-factory/base/theme';
import { TooltipArrow, TooltipIcon } from '@component-factory/icons/solenne';

export const TooltipTheme: TooltipRecord = {
  indicator: { element: TooltipArrow.Fill, size: 'small' },
  container: { radius: 'xxxSmall', minWidth: 220, maxWidth: MediaBreakpoints.mobileLarge, padding: 's5', gap: 's4' },
  trigger: { icon: TooltipIcon.Fill, size: 'xxSmall', backgroundColor: 'color_01', foregroundColor: 'color_01.400' },
  title: { fontSize: 'size100', fontWeight: 'heavy' },
  description: { fontSize: 'size100', fontWeight: 'base' },
  variant: tooltipVariants('s6', { light: 'light', dark: 'dark', neutral: 'light' }),
};
