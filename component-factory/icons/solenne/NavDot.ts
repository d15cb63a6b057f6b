import { createIcon } from '@component-factory/base/icon';

export const NavDot = createIcon('NavDot', 24, {
  fill: 'M2 12a10 10 0 1 0 20 0 10 10 0 1 0-20 0z',
});
