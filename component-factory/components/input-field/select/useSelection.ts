import { useValueChangeReaction } from '@component-factory/base';
import { uniqBy } from 'es-toolkit';
import { useState } from 'react';
import type { SelectOption } from './types.ts';

/** A change of a selection: what is chosen now. */
export type SelectionChange = {
  formattedValue: string;
  /** The one chosen last. */
  item?: SelectOption;
  items: readonly SelectOption[];
  action?: 'add' | 'remove';
};

type Selection = {
  rows: readonly SelectOption[];
  /** What the owner says is chosen. */
  chosen: readonly SelectOption[];
  multiselect: boolean;
  /** The owner answers each change with a new choice, and it alone counts. */
  isOwned: boolean;
};

const keyOf = ({ key }: SelectOption) => key;

/** What is chosen in a select field. Each operation gives the selection that it leads to. */
export const useSelection = ({ rows, chosen, multiselect, isOwned }: Selection) => {
  const selected = rows.filter((row) => row.selected);
  const marked = multiselect ? selected : selected.slice(-1);
  const [held, setHeld] = useState(marked);
  useValueChangeReaction(marked.map(keyOf), () => setHeld(marked));
  useValueChangeReaction(multiselect, () => setHeld((items) => items.slice(0, 1)));
  const items = isOwned ? chosen : held;

  const textOf = (list: readonly SelectOption[]) => (multiselect ? list : list.slice(0, 1)).map(({ value }) => value).join('; ');
  const isSelected = ({ key }: SelectOption) => items.some((item) => item.key === key);
  const change = (next: SelectOption[], action?: SelectionChange['action']): SelectionChange => {
    if (!isOwned) setHeld(next);
    return { formattedValue: textOf(next), item: next.at(-1), items: next, action };
  };
  const add = (option: SelectOption, action?: 'add') => change(multiselect ? uniqBy([...items, option], keyOf) : [option], action);
  return {
    items,
    text: textOf(items),
    isSelected,
    add,
    toggle: (option: SelectOption) =>
      isSelected(option)
        ? change(
            items.filter(({ key }) => key !== option.key),
            'remove',
          )
        : add(option, 'add'),
    reset: () => change([]),
  };
};
