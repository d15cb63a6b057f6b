import { createContext, type ReactNode, use } from 'react';

/** What the parts of an open drawer share. */
export type SheetContextValue = {
  header?: ReactNode;
  footer?: ReactNode;
  footerHeight: number;
  /** Its opening size among those that it may rest at. */
  openIndex: number;
  setFooterHeight: (height: number) => void;
  isDismissible: boolean;
  /** With reduced motion it fades instead of moving away. */
  isStill: boolean;
  close: () => void;
  /** Told its height under the finger. */
  onDrag: (size: number) => void;
};

export const SheetContext = createContext<SheetContextValue | undefined>(undefined);

export const useSheetContext = (): SheetContextValue => {
  const value = use(SheetContext);
  if (!value) throw new Error('A part of a drawer stands outside of one.');
  return value;
};
