import type { TextLook } from '@component-factory/base';
import { TextElement, type TextElementContent } from './TextElement.tsx';

export type TextPairContent = { title?: TextElementContent; description?: TextElementContent };

/** A title over its description, each where it is given. */
export const TextPair = ({ title, description, look }: TextPairContent & { look: Record<'title' | 'description', TextLook> }) => (
  <>
    {title && <TextElement element={title} look={look.title} />}
    {description && <TextElement element={description} look={look.description} />}
  </>
);
