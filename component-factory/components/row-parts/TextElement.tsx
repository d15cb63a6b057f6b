import type { TextLook } from '@component-factory/base';
import type { ReactNode } from 'react';
import { Typography, type TypographyProps } from '#typography/index.ts';
import { layText } from './layText.ts';

/** A text in the look of its place, or an element in place of it. */
export type TextElementContent = { type?: undefined; text?: string; textProps?: TypographyProps } | { type: 'custom'; content?: ReactNode };

export const TextElement = ({ element, look }: { element: TextElementContent; look: TextLook }) =>
  element.type === 'custom' ? element.content : <Typography {...layText(look, element.textProps)}>{element.text}</Typography>;
