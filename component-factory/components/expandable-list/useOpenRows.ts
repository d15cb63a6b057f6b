import { useState } from 'react';
import type { AccordionItemProps } from '#accordion-item/index.ts';

type Controls = Pick<AccordionItemProps, 'expanded' | 'onChange' | 'divider'>;

export type OpenRowsProps<Row> = {
  items: readonly Row[];
  /** For every row but the last. */
  divider?: Controls['divider'];
  /** "outside" opens the rows of `expandedIndexes`; else the list itself knows which are open. */
  controlled?: 'outside' | (string & {});
  expandedIndexes?: readonly number[];
  initialExpandedIndex?: number;
  /** A row that opens closes the one that was opened before it. */
  autoCollapse?: boolean;
};

/** What each row takes from a list of rows that open. */
export const useOpenRows = <Row extends Controls>(props: OpenRowsProps<Row>) => {
  const { items, divider, controlled, expandedIndexes, initialExpandedIndex, autoCollapse = false } = props;
  const [lastOpened, setLastOpened] = useState<number>();
  const isOutside = controlled === 'outside';

  const controlsOf = (item: Row, index: number): Controls => {
    if (isOutside) return { expanded: expandedIndexes?.includes(index) };
    const onChange = (isOpen: boolean) => {
      item.onChange?.(isOpen);
      if (autoCollapse && isOpen) setLastOpened(index);
    };
    return { expanded: index === (lastOpened ?? initialExpandedIndex), onChange };
  };
  return items.map((item, index) => ({
    // Rows that come to be controlled in another way start afresh.
    key: `${isOutside ? 'outside' : 'inside'}-${index}`,
    item,
    controls: { ...controlsOf(item, index), divider: index < items.length - 1 && divider },
  }));
};
