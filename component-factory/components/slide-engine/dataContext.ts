import { createContext, use } from 'react';
import type { CarouselState } from './types.ts';

const dataContext = createContext<{ state: CarouselState } | undefined>(undefined);

const useDataContext = (): { state: CarouselState } => {
  const value = use(dataContext);
  if (!value) throw new Error('Only the content of a carousel can read its state');
  return value;
};

/** How the content of a carousel reads its state. */
export const Context = { dataContext, useDataContext };
