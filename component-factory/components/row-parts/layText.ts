import { propsWithDefaults } from '@component-factory/base';
import type { TypographyProps } from '#typography/index.ts';

/** Lays a text's properties over those of its place. A colour or case of its own wins, by whatever name the place has one. */
export const layText = (place: TypographyProps, props: TypographyProps = {}): TypographyProps => ({
  ...propsWithDefaults(props, place),
  ...(props.colorToken && { colorsLevel: props.colorsLevel }),
  alternativeStyleProperties: {
    maxWidth: '100%', // a long word breaks
    ...place.alternativeStyleProperties,
    ...(props.textCase && { textTransform: undefined }),
    ...props.alternativeStyleProperties,
  },
});
