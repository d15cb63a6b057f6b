import { createMultiAppHook } from '@vantor/core/screen-kit';
import { iconsQx } from './iconsQx.ts';
import { iconsTvq } from './iconsTvq.ts';

/** The brand's icon for each key. */
export const useGetMappingIcons = createMultiAppHook({ tvq: () => iconsTvq, qx: () => iconsQx });
