import { createIcon } from '@component-factory/base/icon';

export const TooltipArrow = createIcon('TooltipArrow', 24, {
  fill: 'M12 0 24 12v.75H0V12z',
});
