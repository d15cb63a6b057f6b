import { createIcon } from '@component-factory/base/icon';

export const Spinner = createIcon('Spinner', 24, {
  fill: 'M12 2A10 10 0 1 1 2 12a1.2 1.2 0 0 1 2.4 0A7.6 7.6 0 1 0 12 4.4 1.2 1.2 0 0 1 12 2z',
});
