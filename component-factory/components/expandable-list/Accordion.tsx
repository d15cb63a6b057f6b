import { AccordionItem, type AccordionItemProps } from '#accordion-item/index.ts';
import { type OpenRowsProps, useOpenRows } from './useOpenRows.ts';

export type AccordionProps = OpenRowsProps<AccordionItemProps> & {
  /** Told which row's header is pressed. */
  onItemExpand?: (index: number) => void;
};

/** Items that open, one below the other. */
export const Accordion = ({ onItemExpand, ...props }: AccordionProps) =>
  useOpenRows(props).map(({ key, item, controls }, index) => (
    <AccordionItem key={key} {...item} {...controls} onPress={() => onItemExpand?.(index)} />
  ));
