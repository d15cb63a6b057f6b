import { ExpandableListElement, type ExpandableListElementProps } from './ExpandableListElement.tsx';
import { type OpenRowsProps, useOpenRows } from './useOpenRows.ts';

export type ExpandableListProps = OpenRowsProps<ExpandableListElementProps>;

/** Rows that open, each with an arrow. One that is controlled from outside may say for itself whether it is open. */
export const ExpandableList = (props: ExpandableListProps) =>
  useOpenRows(props).map(({ key, item, controls }) => {
    const row = props.controlled === 'outside' ? { ...controls, ...item } : { ...item, ...controls };
    return <ExpandableListElement key={key} {...row} />;
  });
