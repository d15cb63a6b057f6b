import type { TooltipRecord } from '@component-factory/base/theme';

export const TooltipTheme: TooltipRecord = {};
