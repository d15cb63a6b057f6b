/*
 * Narrows the lengths that React Native's view styles accept, at compile time only. The import
 * makes this a module, so the block below merges into the library's types instead of replacing
 * them. `TextStyle` extends `ViewStyle`, so text styles inherit the same limits.
 */
import 'react-native';

/** React Native's own type takes every text, as a browser does. Phones drop "12px". */
type Length = number | 'auto' | `${number}%` | null;

declare module 'react-native' {
  interface ViewStyle {
    /**
     * `12`, `'auto'` and `'50%'` each match a member of the union. A variable typed as plain
     * `string` doesn't, even while it holds `'50%'`, so keep such values literal, for example with
     * `as const`.
     */
    width?: Length;
    height?: Length;
    bottom?: Length;
    end?: Length;
    left?: Length;
    right?: Length;
    start?: Length;
    top?: Length;
    inset?: Length;
    insetBlock?: Length;
    insetBlockEnd?: Length;
    insetBlockStart?: Length;
    insetInline?: Length;
    insetInlineEnd?: Length;
    insetInlineStart?: Length;
    minWidth?: Length;
    maxWidth?: Length;
    minHeight?: Length;
    maxHeight?: Length;
    margin?: Length;
    marginBlock?: Length;
    marginBlockEnd?: Length;
    marginBlockStart?: Length;
    marginBottom?: Length;
    marginEnd?: Length;
    marginHorizontal?: Length;
    marginInline?: Length;
    marginInlineEnd?: Length;
    marginInlineStart?: Length;
    marginLeft?: Length;
    marginRight?: Length;
    marginStart?: Length;
    marginTop?: Length;
    marginVertical?: Length;
    padding?: Length;
    paddingBlock?: Length;
    paddingBlockEnd?: Length;
    paddingBlockStart?: Length;
    paddingBottom?: Length;
    paddingEnd?: Length;
    paddingHorizontal?: Length;
    paddingInline?: Length;
    paddingInlineEnd?: Length;
    paddingInlineStart?: Length;
    paddingLeft?: Length;
    paddingRight?: Length;
    paddingStart?: Length;
    paddingTop?: Length;
    paddingVertical?: Length;
    /**
     * The type checks the form of a value and not its range: a gap of `-4` compiles, because
     * `number` includes negatives.
     */
    gap?: Length;
    rowGap?: Length;
    columnGap?: Length;
    flexBasis?: Length;
    borderRadius?: Length;
    borderBottomEndRadius?: Length;
    borderBottomLeftRadius?: Length;
    borderBottomRightRadius?: Length;
    borderBottomStartRadius?: Length;
    borderEndEndRadius?: Length;
    borderEndStartRadius?: Length;
    borderStartEndRadius?: Length;
    borderStartStartRadius?: Length;
    borderTopEndRadius?: Length;
    borderTopLeftRadius?: Length;
    borderTopRightRadius?: Length;
    borderTopStartRadius?: Length;
  }
}
