import { characters } from './characters.ts';

export type MarkupTag = { name: string; children: MarkupNode[] };
export type MarkupNode = string | MarkupTag;

/** A comment, or a tag with its slash and its name. */
const TAG = /<!--[^]*?-->|<(\/?)([a-z]\w*)(?:[\s/][^<>]*)?>/gi;
const CHARACTER = /&(?:#(\d{1,6})|#x([\da-f]{1,5})|(\w+));/gi;

const decode = (text: string): string =>
  text.replace(CHARACTER, (written, decimal?: string, hex?: string, name = '') => {
    if (name) return characters.get(name) ?? written;
    return String.fromCodePoint(decimal ? Number(decimal) : Number.parseInt(hex ?? '', 16));
  });

/** Reads the named tags, in lower case; of others only the content stays. As in a page, br alone needs no end. */
export const parseMarkup = (markup: string, names: ReadonlySet<string>): MarkupNode[] => {
  const root: MarkupTag = { name: '', children: [] };
  let open = [root];
  let read = 0;
  const add = (node: MarkupNode) => open.at(-1)?.children.push(node);
  const addText = (end?: number) => {
    const text = decode(markup.slice(read, end));
    if (text) add(text);
  };

  for (const { index, 0: tag, 1: slash, 2: given = '' } of markup.matchAll(TAG)) {
    addText(index);
    read = index + tag.length;
    const name = given.toLowerCase();
    if (!names.has(name)) continue;
    const started = open.findLastIndex((node) => node.name === name);
    if (slash && name !== 'br') open = started > 0 ? open.slice(0, started) : open;
    else {
      const node = { name, children: [] };
      add(node);
      if (name !== 'br') open.push(node);
    }
  }
  addText();
  return root.children;
};
