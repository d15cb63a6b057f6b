import type { ReactNode } from 'react';
import { useCalendarTexts } from '#calendar-v3/components/useCalendarTexts.ts';
import { DrawerNative } from '#drawer-native/index.ts';
import { useDatePickerContext } from '../DatePickerContext.ts';

export type DrawerProps = { visible: boolean; onClose: () => void; children?: ReactNode };

/** Holds the picker at the bottom of the screen, as high as its content. */
export const Drawer = (props: DrawerProps) => {
  const { anchorRef: opener } = useDatePickerContext().popup;
  const { calendar: label } = useCalendarTexts();
  return <DrawerNative {...props} isExtensible={false} useScrollView={false} dialog={{ label, opener }} />;
};
