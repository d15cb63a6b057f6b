import { BottomSheetScrollView, BottomSheetView } from '@gorhom/bottom-sheet';
import { useSafeAreaInsets } from '@component-factory/base';
import type { ReactNode } from 'react';
import { useSheetContext } from './SheetContext.ts';
import { useKeyboardRoom } from './useKeyboardRoom.ts';

/** Between handle and footer; its height is the drawer's natural one. */
export const SheetContent = ({ scrolls, children }: { scrolls: boolean; children?: ReactNode }) => {
  const hasFooter = Boolean(useSheetContext().footer);
  const { bottom } = useSafeAreaInsets();
  const style = { paddingBottom: hasFooter ? 0 : bottom };
  useKeyboardRoom();
  if (scrolls)
    return (
      <BottomSheetScrollView
        enableFooterMarginAdjustment={hasFooter}
        contentContainerStyle={style}
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
      >
        {children}
      </BottomSheetScrollView>
    );
  return (
    <BottomSheetView enableFooterMarginAdjustment={hasFooter} style={style}>
      {children}
    </BottomSheetView>
  );
};
