import { createIcon } from '@component-factory/base/icon';

export const DrawerDown = createIcon('DrawerDown', 24, {
  fill: 'M3.65 11.07L11.45 15.07A1.2 1.2 0 0 0 12.55 15.07L20.35 11.07A1.2 1.2 0 0 0 19.25 8.93L12 12.65L4.75 8.93A1.2 1.2 0 0 0 3.65 11.07Z',
  outline:
    'M3.34 10.54L11.74 14.54A0.6 0.6 0 0 0 12.26 14.54L20.66 10.54A0.6 0.6 0 0 0 20.14 9.46L12 13.34L3.86 9.46A0.6 0.6 0 0 0 3.34 10.54Z',
});
