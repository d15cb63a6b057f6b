import { createIcon } from '@component-factory/base/icon';

export const TooltipArrowSafe = createIcon('TooltipArrowSafe', 24, {
  fill: 'M12 0 24 12v12H0V12z',
});
