import { createIcon } from '@component-factory/base/icon';

export const LetterA = createIcon('LetterA', 24, {
  fill: 'M5.09 19.39a1.2 1.2 0 0 0 1.6-0.58L8.24 15.5h7.52l1.55 3.31a1.2 1.2 0 0 0 2.18-1.02l-6.4-13.6a1.2 1.2 0 0 0-2.18 0l-6.4 13.6A1.2 1.2 0 0 0 5.09 19.39ZM12 7.52L14.63 13.1H9.37Z',
});
