import type { ElementSizeKey } from '@component-factory/base';
import { createMultiAppHook } from '@vantor/core/screen-kit';

/** For each size that an amount would like, the smaller ones that it takes from so many characters on. */
type TextBlockSizes = { [key in ElementSizeKey]?: readonly (readonly [characters: number, size: ElementSizeKey])[] };

const TEXT_BLOCKS_SIZES: Readonly<Record<'tvq' | 'qx', TextBlockSizes>> = {
  tvq: {
    xxSmall: [[4, 'xxxSmall']],
    xSmall: [
      [4, 'xxSmall'],
      [6, 'xxxSmall'],
    ],
    small: [
      [6, 'xSmall'],
      [7, 'xxSmall'],
    ],
    large: [
      [4, 'medium'],
      [5, 'small'],
      [6, 'xSmall'],
      [8, 'xxSmall'],
    ],
    xxLarge: [[6, 'xLarge']],
  },
  qx: {
    xxSmall: [[4, 'xxxSmall']],
    small: [
      [7, 'xSmall'],
      [8, 'xxSmall'],
    ],
    medium: [
      [5, 'small'],
      [6, 'xSmall'],
      [8, 'xxSmall'],
    ],
    large: [
      [4, 'medium'],
      [5, 'small'],
      [7, 'xxSmall'],
    ],
  },
};

interface AmountSizeOptions {
  /** The size of a short amount. */
  key: ElementSizeKey;
  /** What is asked about is a number of characters already, not an amount. */
  isBasedOnLength?: boolean;
}

const createValueSize = (sizes: TextBlockSizes, { key, isBasedOnLength = false }: AmountSizeOptions) => ({
  valueSize: (amount: number): ElementSizeKey => {
    const length = isBasedOnLength ? amount : String(Math.round(amount)).length;
    return sizes[key]?.findLast(([characters]) => characters <= length)?.[1] ?? key;
  },
});

/** Lets an amount shrink with its length, so that it fits its place. */
export const useGetTextBlockAmountSize = createMultiAppHook({
  tvq: (options: AmountSizeOptions) => createValueSize(TEXT_BLOCKS_SIZES.tvq, options),
  qx: (options: AmountSizeOptions) => createValueSize(TEXT_BLOCKS_SIZES.qx, options),
});
