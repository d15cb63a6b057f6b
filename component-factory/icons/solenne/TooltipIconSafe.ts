import { createIcon } from '@component-factory/base/icon';

export const TooltipIconSafe = createIcon('TooltipIconSafe', 24, {
  fill: 'M12 2a2.1 2.1 0 1 1 0 4.2A2.1 2.1 0 1 1 12 2zM12 8.6a1.7 1.7 0 0 1 1.7 1.7v10a1.7 1.7 0 0 1-3.4 0v-10A1.7 1.7 0 0 1 12 8.6z',
});
