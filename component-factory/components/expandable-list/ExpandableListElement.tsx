/*
 * Builds one row on top of AccordionItem, which gets the row's remaining props, such as expanded
 * and onChange, untouched. Header and body are both made by contentOf and styled by stylesOf, so
 * they differ in the theme entry they read and in the arrow that the header adds.
 */
import { Box, type StyleRecord, withTheme, type WithTheme } from '@component-factory/base';
import type { ReactNode } from 'react';
import { AccordionItem, type AccordionItemProps } from '#accordion-item/index.ts';
import { overlay } from '#list/index.ts';
import type { TypographyProps } from '#typography/index.ts';
import { Arrow, type ArrowProps } from './Arrow.tsx';
import { Text, type TextProps } from './Text.tsx';

type Section = {
  text?: string;
  textProps?: TypographyProps;
  /** Shows when there is no text. */
  otherContent?: ReactNode;
  containerProps?: StyleRecord;
};

export type ExpandableListElementProps = Pick<
  AccordionItemProps,
  'expanded' | 'onChange' | 'onPress' | 'divider' | 'containerProps' | 'className'
> & {
  header: Section & { arrow?: Pick<ArrowProps, 'svgProps'> };
  body: Section;
  hideArrow?: boolean;
};

/**
 * An empty text counts as none: with text '' the otherContent is shown.
 */
const contentOf = (type: TextProps['type'], { text, textProps, otherContent }: Section) =>
  text ? (
    <Text type={type} textProps={textProps}>
      {text}
    </Text>
  ) : (
    otherContent
  );

const Element = ({
  theme: { expandableList },
  header,
  body,
  hideArrow = false,
  ...item
}: ExpandableListElementProps & { theme: WithTheme<'expandableList'> }) => {
  const { size } = expandableList;
  // Layers go in from general to particular: theme root, theme native, then the row's own
  // containerProps.
  const stylesOf = (type: TextProps['type'], given?: StyleRecord) => {
    const { root, native } = size.default[type].containerProps;
    return overlay<StyleRecord>(root?.styles, native?.styles, given);
  };
  // Passed on as a function, so the arrow follows the open state it is called with and not the
  // expanded prop, which may be undefined.
  const drawHeader = (isOpen: boolean) => (
    <>
      <Box styles={{ flexDirection: 'column', flexGrow: 1, flexShrink: 1 }}>{contentOf('header', header)}</Box>
      {!hideArrow && <Arrow status={isOpen ? 'expanded' : 'collapsed'} {...header.arrow} />}
    </>
  );
  return (
    <AccordionItem
      {...item}
      header={{ startContent: { content: drawHeader, containerProps: stylesOf('header', header.containerProps) } }}
      body={{ content: contentOf('body', body), containerProps: stylesOf('body', body.containerProps) }}
    />
  );
};

/** A row that opens, with an arrow that tells so. */
export const ExpandableListElement = withTheme('expandableList')(Element);
