export { layText } from './layText.ts';
export { ListRow, type ListRowProps } from './ListRow.tsx';
export { TextElement, type TextElementContent } from './TextElement.tsx';
export { TextPair, type TextPairContent } from './TextPair.tsx';
