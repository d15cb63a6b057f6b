export { AvailableLanguages } from '#texts/index.ts';
export { pxToNumber as ConvertPxToNumber } from '@component-factory/base';
export { AvailableLocalLanguages } from './AvailableLocalLanguages.ts';
export { createLook } from './createLook.ts';
export { createMultiAppHook, createMultiAppThemeHook } from './createMultiAppHook.ts';
export { createUseStylesheet } from './createUseStylesheet.ts';
export { useColorPalette } from './useColorPalette.ts';
export { useDesignSystemTheme } from './useDesignSystemTheme.ts';
export { withMultiApp } from './withMultiApp.tsx';
