export { calcStrokeWidth } from './calcStrokeWidth.ts';
export { PrivacyTextBlock } from './PrivacyTextBlock.tsx';
export { TextBlock } from './TextBlock.tsx';
export type { CurrencyProps, PercentageProps, TextBlockContent, TextBlockProps } from './types.ts';
