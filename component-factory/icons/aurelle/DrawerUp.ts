import { createIcon } from '@component-factory/base/icon';

export const DrawerUp = createIcon('DrawerUp', 24, {
  fill: 'M3.65 12.93L11.45 8.93A1.2 1.2 0 0 1 12.55 8.93L20.35 12.93A1.2 1.2 0 0 1 19.25 15.07L12 11.35L4.75 15.07A1.2 1.2 0 0 1 3.65 12.93Z',
  outline:
    'M3.34 13.46L11.74 9.46A0.6 0.6 0 0 1 12.26 9.46L20.66 13.46A0.6 0.6 0 0 1 20.14 14.54L12 10.66L3.86 14.54A0.6 0.6 0 0 1 3.34 13.46Z',
});
