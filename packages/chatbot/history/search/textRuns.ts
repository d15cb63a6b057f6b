import { escapeMarkup, type MarkupNode, parseMarkup, tagCreator } from '@component-factory/components';
import type { TextRecord } from '#messages/index.ts';

/** A part of a text in one style, its accents standing apart as characters of their own. */
export interface TextRun {
  text: string;
  tags: readonly string[];
}

const TAGS = new Set(['b', 'i', 'br']);

const toRuns = (nodes: readonly MarkupNode[], tags: readonly string[] = []): TextRun[] =>
  nodes.flatMap((node) => {
    if (typeof node === 'string') return { text: node.normalize('NFD'), tags };
    return node.name === 'br' ? { text: '\n', tags } : toRuns(node.children, [...tags, node.name]);
  });

/** What can be seen of a message's text. */
export const readRuns = ({ text = '', textHtml }: TextRecord): TextRun[] => toRuns(textHtml ? parseMarkup(textHtml, TAGS) : [text]);

export const writeRuns = (runs: readonly TextRun[]): string =>
  runs.map(({ text, tags }) => tags.reduceRight((inner, tag) => tagCreator(tag, inner), escapeMarkup(text.normalize('NFC')))).join('');

/** The part between two places of the whole text. */
export const sliceRuns = (runs: readonly TextRun[], start: number, end: number): TextRun[] => {
  let offset = 0;
  return runs.flatMap(({ text, tags }) => {
    const part = text.slice(Math.max(0, start - offset), Math.max(0, end - offset));
    offset += text.length;
    return part ? { text: part, tags } : [];
  });
};
