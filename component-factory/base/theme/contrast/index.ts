export { UIComposerContext, type UIComposition } from './UIComposerContext.ts';
export { type ContrastCheck, type ContrastOptions, type ContrastScore, contrastRatioMap, useContrastRatio } from './useContrastRatio.ts';
export { type UIComposer, useUIComposer } from './useUIComposer.ts';
