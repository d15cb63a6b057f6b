/*
 * Gathers the block, its props and its separate parts for importers.
 */
import * as InputTextBlockComponents from './InputTextBlockComponents.ts';

export { InputTextBlockComponents };
export { InputTextBlock } from './InputTextBlock.tsx';
export type { InputTextBlockProps } from './types.ts';
