/*
 * Draws a string with typography merged from the theme and the caller.
 */
import { layText } from '#row-parts/index.ts';
import { Typography, type TypographyProps } from '#typography/index.ts';
import { useExpandableList } from './useExpandableList.ts';

export type TextProps = { type: 'header' | 'body'; textProps?: TypographyProps; children: string };

/** The text of a row's header or body. */
export const Text = ({ type, textProps, children }: TextProps) => {
  const { size, light } = useExpandableList();
  // Size layers come before colour-scheme layers, root before native, and the caller's textProps
  // are folded in last by layText.
  const layers = [size.default[type].text, light[type].text].flatMap(({ root, native }) => [root?.props, native?.props]);
  return <Typography {...[...layers, textProps].reduce<TypographyProps>(layText, {})}>{children}</Typography>;
};
