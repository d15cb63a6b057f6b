export { toAlignment, type TypographyAlignment } from './toAlignment.ts';
export type { TypographyHandle, TypographyProps } from './types.ts';
export { TypographyBase, TypographyBase as Typography } from './Typography.tsx';
export { TypographyHighlight } from './TypographyHighlight.tsx';
export { FontFamilyNative } from './typographyStyle.ts';
