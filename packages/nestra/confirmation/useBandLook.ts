import { createLook, useDesignSystemTheme } from '@vantor/core/screen-kit';

const useLook = createLook({
  tvq: { family: 'color_01', shade: 70, text: 'primary-light', isDark: false },
  qx: { family: 'color_02', shade: 100, text: 'primary-dark', isDark: true },
} as const);

/** Of the coloured upper part of a confirmation, and of what is written on it. */
export const useBandLook = () => {
  const { family, shade, ...look } = useLook();
  return { ...look, color: useDesignSystemTheme().colorPalette[family][shade] };
};
