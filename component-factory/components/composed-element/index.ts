export { ComposedElement } from './ComposedElement.tsx';
export type { ComposedElementIcon, ComposedElementProps } from './types.ts';
export { useResponsiveComposedElementSx } from './useResponsiveComposedElementSx.ts';
