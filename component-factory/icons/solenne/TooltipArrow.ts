import { createIcon } from '@component-factory/base/icon';

export const TooltipArrow = createIcon('TooltipArrow', 24, {
  fill: 'M0 12c5 0 7-2.2 8.8-7.2C9.9 1.7 10.6 0 12 0s2.1 1.7 3.2 4.8C17 9.8 19 12 24 12v1H0z',
});
