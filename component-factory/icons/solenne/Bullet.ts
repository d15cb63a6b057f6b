import { createIcon } from '@component-factory/base/icon';

export const Bullet = createIcon('Bullet', 24, {
  fill: 'M8 12a4 4 0 1 0 8 0 4 4 0 1 0-8 0zM10.8 12a1.2 1.2 0 1 0 2.4 0 1.2 1.2 0 1 0-2.4 0z',
});
