export { AccordionItem } from './AccordionItem.tsx';
export type { AccordionItemProps } from './types.ts';
