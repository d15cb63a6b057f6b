import { createIcon } from '@component-factory/base/icon';

export const DrawerNeutral = createIcon('DrawerNeutral', 24, {
  fill: 'M4.2 10.8h15.6a1.2 1.2 0 0 1 0 2.4H4.2a1.2 1.2 0 0 1 0-2.4z',
  outline: 'M3.6 11.4h16.8a.6.6 0 0 1 0 1.2H3.6a.6.6 0 0 1 0-1.2z',
});
