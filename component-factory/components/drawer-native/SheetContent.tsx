import { BottomSheetScrollView, BottomSheetView } from '@gorhom/bottom-sheet';
import { Spacer, useSafeAreaInsets } from '@component-factory/base';
import type { ReactNode } from 'react';
import { useSheetContext } from './SheetContext.ts';
import { useKeyboardRoom } from './useKeyboardRoom.ts';

/** Between handle and footer; its height is the drawer's natural one. */
export const SheetContent = ({ scrolls, children }: { scrolls: boolean; children?: ReactNode }) => {
  const { footer, footerHeight } = useSheetContext();
  const { bottom } = useSafeAreaInsets();
  useKeyboardRoom();
  const content = (
    <>
      {children}
      <Spacer vertical={footer ? footerHeight : bottom} />
    </>
  );
  if (!scrolls) return <BottomSheetView>{content}</BottomSheetView>;
  return (
    <BottomSheetScrollView keyboardShouldPersistTaps="handled" showsVerticalScrollIndicator={false}>
      {content}
    </BottomSheetScrollView>
  );
};
