/*
 * Writes the style sheet text for a slim scroll bar and hands it out with the class name and the
 * width it relies on, so that users need not repeat either.
 */
import { colorWithAlpha } from '../blocks/index.ts';
import type { BrandTokens } from '../builders.ts';

const CLASS_NAME = 'virtualizedList';
const SCROLL_WIDTH = 4;

/** The scroll bar of long lists on a web page. */
export const virtualizedListTheme = ({ palette: { color_01: neutral }, spacing, borderRadius }: BrandTokens) => {
  // The transparent border and `padding-box` keep the background off the thumb's edge: of the 4
  // pixels of width, one is lost on each side and 2 are painted. `spacing.s4` brings its own unit,
  // while the radius is a number and needs `px` added.
  const scrollBar = `
&::-webkit-scrollbar { width: ${SCROLL_WIDTH}px; }
&::-webkit-scrollbar-track { background-color: transparent; margin-block: ${spacing.s4}; }
&::-webkit-scrollbar-thumb {
  background-color: ${colorWithAlpha(neutral[100], 0.6)};
  border-radius: ${borderRadius.nano}px;
  border: 1px solid transparent;
  background-clip: padding-box;
}
&:hover::-webkit-scrollbar-thumb { background-color: ${neutral[100]}; }`;
  // The rules appear twice: bare, for the element that the text is attached to, and inside the
  // class selector, for an element within it that carries `className`.
  return { className: CLASS_NAME, scrollWidth: SCROLL_WIDTH, customScrollBar: `${scrollBar}\n.${CLASS_NAME} {${scrollBar}\n}` };
};

export type VirtualizedListRecord = ReturnType<typeof virtualizedListTheme>;
