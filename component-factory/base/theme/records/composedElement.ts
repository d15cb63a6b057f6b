/*
 * Turns each entry of the brand's element sizes into the measures of a composed element: its box,
 * the ring around it, its content's share and its text. The corner is left to a callback, so round
 * and square shapes can come from the same calculation.
 */
import type { StyleRecord } from '#styles/types.ts';
import { SizeGenerator } from '../blocks/index.ts';
import type { BrandTokens } from '../builders.ts';
import type { ElementSizeEntry, ElementSizeKey } from '../tokens.ts';
import type { PlainTextLook } from './tooltip.ts';

type Styles = { styles: StyleRecord };
export type ComposedElementMeasures = {
  size: number;
  /** The ring that round buttons and icons draw around the element. */
  defaultCircularProgressBar: { thickness: number; size: number };
  container: Record<'web' | 'native', Styles>;
  /** The content's box: inside a visible container, or filling a bare one. */
  content: Record<'inner' | 'full', Record<'root' | 'web' | 'native', { styles: Record<'width' | 'height', `${number}%`> }>>;
  text: PlainTextLook & Styles;
};
type Measures = Record<ElementSizeKey, ComposedElementMeasures>;

export type ComposedElementRecord = { shape: Record<'round' | 'square', { size: Measures }> };

export const composedElementSizes = (
  { elementSize }: BrandTokens,
  corner: (entry: ElementSizeEntry) => number,
  textStyles?: StyleRecord,
): Measures =>
  SizeGenerator(elementSize).generate((entry) => {
    const { container, content, fontSize } = entry;
    // The web and native containers are this same object, so changing one in place would change
    // the other.
    const box = { styles: { width: container, height: container, borderRadius: corner(entry) } };
    const filling = (share: `${number}%`) => {
      const part = { styles: { width: share, height: share } };
      return { root: part, web: part, native: part };
    };
    // A container of 40 with content of 24 gets a ring 2 thick and 50 wide, and inner content of
    // 60%. For a container of 16 the thickness would be 0.8, so the minimum of 1 applies.
    return {
      size: container,
      defaultCircularProgressBar: { thickness: Math.max(1, 0.05 * container), size: 1.25 * container },
      container: { web: box, native: box },
      content: { inner: filling(`${Math.round((100 * content) / container)}%`), full: filling('100%') },
      text: { appearance: 'body-100-04', styles: { fontSize, ...textStyles } },
    };
  });
