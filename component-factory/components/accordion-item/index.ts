export { AccordionItem } from './AccordionItem.tsx';
export { Collapsible } from './Collapsible.tsx';
export type { AccordionItemProps } from './types.ts';
