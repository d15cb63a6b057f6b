import { useState } from 'react';

type Options = { count: number; indexSelected?: number; indexInitialSelected: number };

/** The selected tab, always one of them, and a way to choose another where the caller doesn't. */
export const useSelectedIndex = ({ count, indexSelected, indexInitialSelected }: Options) => {
  const [chosen, choose] = useState(indexSelected ?? indexInitialSelected);
  const wanted = indexSelected ?? chosen;
  const selected = count > 0 ? Math.min(wanted, count - 1) : wanted;
  if (selected !== chosen) choose(selected);
  return { selected, choose: (index: number) => indexSelected === undefined && choose(index) };
};
