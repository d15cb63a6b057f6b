import { alignItemsPolyfill } from '@component-factory/base';
import { useInputFieldContext } from './InputFieldContext.ts';

type Alignment = Partial<Pick<Parameters<typeof alignItemsPolyfill>[0], 'align' | 'spacings'>>;

/** Gives the margins that place an item of a height in the field's box: in its middle, or at its end, where a floating label leaves the text its room. */
export function useInputElementAlignment({ align = 'center', spacings }: Alignment = {}) {
  const { size } = useInputFieldContext().themeSnapshot;
  return (item = size.contentSize) =>
    alignItemsPolyfill({
      container: size.containerSize - 2 * size.containerBorderWidth,
      item,
      align,
      offset: align === 'flex-end' ? -size.contentVerticalAlignmentOffset : 0,
      spacings: spacings ?? { marginLeft: size.contentHorizontalAlignmentOffset },
    });
}
