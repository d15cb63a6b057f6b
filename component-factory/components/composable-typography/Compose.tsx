import { Fragment, isValidElement, type ReactElement, type ReactNode } from 'react';
import { Typography, type TypographyProps } from '#typography/index.ts';
import { leaveHeight } from './leaveHeight';
import { type MarkupNode, parseMarkup } from './parseMarkup.ts';

/** What stands in a tag's place, or how its content looks. */
export type TagEntry = ReactElement | (TypographyProps & { key?: string });
export type Tags = Readonly<Record<string, TagEntry>>;

type ComposeProps = {
  nodes: readonly MarkupNode[];
  /** By names in lower case. */
  tags: Tags;
  depth?: number;
  /** The look of the enclosing tags. */
  inherited?: TypographyProps;
};

/** A line break within a text. */
export const isomorphicLineBreakElement = (_key?: string): ReactNode => '\n';

/** Draws the parts of a text with tags. */
export const Compose = ({ nodes, tags, depth = 0, inherited }: ComposeProps): ReactNode[] =>
  nodes.map((node, index) => {
    if (typeof node === 'string') return node;
    const { name, children } = node;
    const id = `${index}${depth}${name}`;
    if (name === 'br') return isomorphicLineBreakElement(id);
    const within = { nodes: children, tags, depth: depth + 1 };
    const entry = tags[name];
    if (isValidElement(entry)) {
      return (
        <Fragment key={id}>
          {entry}
          {Compose(within)}
        </Fragment>
      );
    }
    const { key = '', ...own } = entry ?? {};
    const look = { ...inherited, ...own };
    return (
      <Typography key={`${id}-${key}`} native={{ importantForAccessibility: 'no', accessible: false }} {...leaveHeight(look)}>
        {Compose({ ...within, inherited: look })}
      </Typography>
    );
  });

const plainText = (nodes: readonly MarkupNode[]): string =>
  nodes
    .map((node) => {
      if (typeof node === 'string') return node;
      return node.name === 'br' ? ' ' : plainText(node.children);
    })
    .join('');

type Composed = { accessibleText?: string; elements?: ReactNode };

/** Reads a text with tags: what to draw, and what to say aloud. */
export const composableTypography = ({ text, tags = {} }: { text?: string; tags?: Tags }): Composed => {
  if (!text) return {};
  const lowerCase = Object.fromEntries(Object.entries(tags).map(([name, entry]) => [name.toLowerCase(), entry]));
  const nodes = parseMarkup(text.replaceAll('\n', '<br/>'), new Set([...Object.keys(lowerCase), 'br']));
  const accessibleText = plainText(nodes);
  const isPlain = nodes.every((node) => typeof node === 'string');
  return { accessibleText, elements: isPlain ? accessibleText : Compose({ nodes, tags: lowerCase }) };
};
