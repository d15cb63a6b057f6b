import { createIcon } from '@component-factory/base/icon';

export const TooltipIcon = createIcon('TooltipIcon', 24, {
  fill: 'M12 0a2.5 2.5 0 1 1 0 5 2.5 2.5 0 1 1 0-5zM12 8a2 2 0 0 1 2 2v12a2 2 0 0 1-4 0V10a2 2 0 0 1 2-2z',
});
