import { createLook } from '@vantor/core/screen-kit';

/** The appearance of what stands above a field. */
export const useLabelLook = createLook({ tvq: 'subtitle-100-04', qx: 'body-200-02' } as const);
