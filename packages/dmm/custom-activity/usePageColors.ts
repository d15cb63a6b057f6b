import { createLook, useDesignSystemTheme } from '@vantor/core/screen-kit';

const useLook = createLook({
  tvq: { shade: 70, itemBackgroundColor: 'color_01.50' },
  qx: { shade: 50, itemBackgroundColor: 'color_01.60' },
} as const);

/** Of a page where cards are put in order. */
export const usePageColors = () => {
  const { shade, itemBackgroundColor } = useLook();
  return { backgroundColor: useDesignSystemTheme().colorPalette.color_01[shade], itemBackgroundColor };
};
