import type { ElementSizeKey, PlainColor } from '@component-factory/base';
import { isValidElement } from 'react';
import { ComposedElement } from '#composed-element/index.ts';
import type { AccountListSlotContent } from './types.ts';

type SlotProps = { content?: AccountListSlotContent; size: ElementSizeKey; icon: { fill: PlainColor } };

/** Draws an element as it is, and anything else as a composed element of the slot's size and colour. */
export const Slot = ({ content, size, icon }: SlotProps) => {
  if (!content || isValidElement(content)) return content;
  return (
    <ComposedElement
      {...content}
      size={content.size ?? size}
      icon={content.icon && { ...content.icon, svgProps: { ...icon, ...content.icon.svgProps } }}
    />
  );
};
