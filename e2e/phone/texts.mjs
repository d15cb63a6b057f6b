// How a phone breaks texts into lines.
import { fontOf } from './fonts.mjs';
import { remember } from './remember.mjs';

const STYLES = ['fontFamily', 'fontSize', 'letterSpacing', 'lineHeight', 'textTransform'];

/** The parts of a text, each with its style. */
const partsOf = ({ props, children }, around = {}) => {
  const style = { ...around };
  for (const name of STYLES) style[name] = props[name] ?? style[name];
  const text = props.text ?? (children.length === 0 ? props.placeholder : undefined);
  return text ? [{ text, style }] : children.flatMap((child) => partsOf(child, style));
};

const widthOf = (text, { fontFamily, fontSize = 14, letterSpacing = 0 }) =>
  Array.from(text).reduce((sum, letter) => sum + fontOf(fontFamily).widthOf(letter) * fontSize + letterSpacing, 0);

/** A text's words, each with its width and that of the blanks behind it. A word may have parts in several styles. */
const readText = (node) => {
  const words = [{ width: 0 }];
  let line = 0;
  for (const { text, style } of partsOf(node)) {
    line = Math.max(line, style.lineHeight ?? fontOf(style.fontFamily).height * (style.fontSize ?? 14));
    const shown = style.textTransform === 'uppercase' ? text.toUpperCase() : text;
    for (const piece of shown.split(/(\n|[^\S\n\u00A0\u202F]+|\u200B)/)) {
      const last = words.at(-1);
      const width = widthOf(piece, style);
      if (piece === '\n') last.isEnd = true;
      else if (/^([^\S\u00A0\u202F]|\u200B)/.test(piece)) last.blank = (last.blank ?? 0) + width;
      else if (piece && (last.isEnd || last.blank !== undefined)) words.push({ width });
      else last.width += width;
    }
  }
  return { words, line };
};
/** A text stays the same as long as its node does. */
const read = remember(readText, new WeakMap());

/** The least part of the screen: a point has three. */
const PIXEL = 1 / 3;
const toPixels = (length) => Math.ceil(length / PIXEL - 0.01) * PIXEL;

/** The size that a text takes where it has this room, if any is given. */
export const sizeOfText = (node, given) => {
  const room = Number.isNaN(given) ? Infinity : given;
  const { words, line } = read(node);
  let [lines, used, widest, isBroken] = [1, 0, 0, false];
  for (const { width, blank = 0, isEnd } of words) {
    if (used > 0 && used + width > room + PIXEL) [lines, used, isBroken] = [lines + 1, 0, true];
    widest = Math.max(widest, used + width);
    used += width + blank;
    if (isEnd) [lines, used] = [lines + 1, 0];
  }
  const needed = toPixels(lines > 1 ? widest : used);
  const shown = Math.min(lines, node.props.numberOfLines || lines);
  return { width: isBroken ? room : Math.min(needed, room), height: toPixels(line * shown) };
};
/** The width of a text's longest word. */
export const widthOfLongest = (node) => Math.max(...read(node).words.map(({ width }) => width));
