export { Accordion, type AccordionProps } from './Accordion.tsx';
export { AccountList, type AccountListProps } from './AccountList.tsx';
export { ExpandableList, type ExpandableListProps } from './ExpandableList.tsx';
export { ExpandableListElement, type ExpandableListElementProps } from './ExpandableListElement.tsx';
