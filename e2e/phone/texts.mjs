// How a phone breaks texts into lines.
import { memoize } from 'es-toolkit/function';
import { fontOf } from './fonts.mjs';

/** A point has three pixels. */
const PIXEL = 1 / 3;
const toPixels = (length) => Math.ceil(length / PIXEL - 0.01) * PIXEL;

const STYLES = ['fontFamily', 'fontSize', 'letterSpacing', 'lineHeight', 'textTransform'];
/** What stays in one line, or the end of a paragraph. */
const PIECE = /([^\s\u200B]|[\u00A0\u202F])+|\n/g;

/** The letters of a text, each with its width and the height of its line. */
const lettersOf = ({ props, children }, around = { fontSize: 14, letterSpacing: 0 }) => {
  const style = { ...around };
  for (const name of STYLES) style[name] = props[name] ?? style[name];
  const text = props.text ?? (children.length === 0 ? props.placeholder : undefined);
  if (!text) return children.flatMap((child) => lettersOf(child, style));
  const { fontFamily, fontSize, letterSpacing, lineHeight, textTransform } = style;
  const font = fontOf(fontFamily);
  const height = lineHeight ?? font.height * fontSize;
  const shown = textTransform === 'uppercase' ? text.toUpperCase() : text;
  return shown.split('').map((letter) => ({ letter, width: font.widthOf(letter) * fontSize + letterSpacing, height }));
};

/** Where a text's pieces start and end, were it all in one line. It stays the same as long as its node does. */
const read = memoize(
  (node) => {
    const letters = lettersOf(node);
    const edges = [0];
    for (const { width } of letters) edges.push(edges.at(-1) + width);
    const pieces = letters
      .map(({ letter }) => letter)
      .join('')
      .matchAll(PIECE);
    return {
      pieces: Array.from(pieces, ({ 0: piece, index }) => ({ piece, start: edges[index], end: edges[index + piece.length] })),
      length: edges.at(-1),
      height: Math.max(0, ...letters.map(({ height }) => height)),
    };
  },
  { cache: new WeakMap() },
);

/** The size that a text takes where it has this room, if any is given. */
export const sizeOfText = (node, given) => {
  const room = Number.isNaN(given) ? Infinity : given;
  const { pieces, length, height } = read(node);
  let [lines, width, from] = [1, 0, 0];
  for (const { piece, start, end } of pieces) {
    if (piece === '\n') [lines, width, from] = [lines + 1, Math.max(width, start - from), end];
    else if (start > from && end - from > room + PIXEL) [lines, width, from] = [lines + 1, room, start];
  }
  return {
    width: Math.min(toPixels(Math.max(width, length - from)), room),
    height: toPixels(height * Math.min(lines, node.props.numberOfLines || lines)),
  };
};

export const widthOfLongestWord = (node) => Math.max(...read(node).pieces.map(({ start, end }) => end - start));
