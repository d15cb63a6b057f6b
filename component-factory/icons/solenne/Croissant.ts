import { createIcon } from '@component-factory/base/icon';
import { scaled, turned } from '#artwork/transform.ts';

const crescent = 'M3.29 19.12A10 10 0 1 1 20.71 19.12A9 9 0 0 0 3.29 19.12z';
const hollows = [
  'M3.38 15.95A8.8 8.8 0 0 1 3.98 10.58L5.81 13.29A10.2 10.2 0 0 0 3.38 15.95z',
  'M6.8 12.62L4.63 9.4A8.8 8.8 0 0 1 11.4 5.42L11.4 11.22A10.2 10.2 0 0 0 6.8 12.62z',
  'M12.6 11.22L12.6 5.42A8.8 8.8 0 0 1 19.37 9.4L17.2 12.62A10.2 10.2 0 0 0 12.6 11.22z',
  'M18.19 13.29L20.02 10.58A8.8 8.8 0 0 1 20.62 15.95A10.2 10.2 0 0 0 18.19 13.29z',
];
const rolls = [
  'M3.29 19.12A10 10 0 0 1 3.21 9.44L6.48 14.29A9 9 0 0 0 3.29 19.12z',
  'M7.48 13.62L3.91 8.33A10 10 0 0 1 11.4 4.22L11.4 12.42A9 9 0 0 0 7.48 13.62z',
  'M12.6 12.42L12.6 4.22A10 10 0 0 1 20.09 8.33L16.52 13.62A9 9 0 0 0 12.6 12.42z',
  'M17.52 14.29L20.79 9.44A10 10 0 0 1 20.71 19.12A9 9 0 0 0 17.52 14.29z',
];
const lying = (...paths: string[]) => scaled(turned(paths.join(''), -35), 1, 10.8, 10.7);

export const Croissant = createIcon('Croissant', 24, { fill: lying(...rolls), outline: lying(crescent, ...hollows) });
