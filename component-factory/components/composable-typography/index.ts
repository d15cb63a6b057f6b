export { ComposableTypography, type ComposableTypographyProps } from './ComposableTypography.tsx';
export { composableTypography, isomorphicLineBreakElement, type TagEntry, type Tags } from './Compose.tsx';
export { leaveHeight } from './leaveHeight';
export { type MarkupNode, parseMarkup } from './parseMarkup.ts';
export { escapeMarkup, tagCreator } from './tagCreator.ts';
export { TypographyRow } from './TypographyRow.tsx';
