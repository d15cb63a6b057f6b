import type { ColorValue } from '@component-factory/base';
import { createLook } from '@vantor/core/screen-kit';

/** Of all that stands above the categories. */
export const useBandColor = createLook<ColorValue>({ tvq: 'color_01.70', qx: 'color_01.60' });
