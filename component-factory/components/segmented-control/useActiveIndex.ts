import { useValueChangeReaction } from '@component-factory/base';
import { clamp } from 'es-toolkit';
import { useState } from 'react';
import type { SegmentedControlProps } from './types.ts';

type Options = Pick<SegmentedControlProps, 'items' | 'itemActiveIndex' | 'initialItemActiveIndex' | 'onChange'>;

/** The active option, always one of the items, and what a press on one does to it. */
export const useActiveIndex = ({ items, itemActiveIndex, initialItemActiveIndex = 0, onChange }: Options) => {
  const [chosen, choose] = useState(itemActiveIndex ?? initialItemActiveIndex);
  const last = items.length - 1;
  // Without items the choice waits for those to come.
  const active = last < 0 ? chosen : clamp(itemActiveIndex ?? chosen, 0, last);
  if (active !== chosen) choose(active);
  useValueChangeReaction(active, (index) => onChange?.(index));

  const press = (index: number) => {
    items[index]?.onPress?.();
    if (itemActiveIndex !== undefined) return;
    // Two options are a switch, wherever it is pressed.
    choose(items.length === 2 ? 1 - active : index);
  };
  return { active, press };
};
