/*
 * Lays out what stands between the drawer's handle and its footer, in a scrolling or a plain view
 * of the sheet library. Room is left below the children, so that the end of the content isn't
 * hidden by the footer or the screen's edge. The hooks for the keyboard and for a turned screen
 * run here because this is drawn inside the sheet.
 */
import { BottomSheetScrollView, type BottomSheetScrollViewMethods, BottomSheetView, useBottomSheetInternal } from '@gorhom/bottom-sheet';
import { Spacer, useSafeAreaInsets, type ViewElement } from '@component-factory/base';
import { type ReactNode, type RefObject, useRef } from 'react';
import { View } from 'react-native';
import { useFieldInSight } from '#field-in-sight/index.ts';
import { useSheetContext } from './SheetContext.ts';
import { useKeyboardRoom } from './useKeyboardRoom.ts';
import { useTurnedScreen } from './useTurnedScreen.ts';

/** Scrolls by itself to the field in use when the keyboard comes. */
const ScrollingContent = ({ children }: { children: ReactNode }) => {
  const scroller = useRef<BottomSheetScrollViewMethods & ViewElement>(null);
  const { animatedScrollableState } = useBottomSheetInternal();
  // Moves on from the present offset: at 120 with 40 covered it scrolls to 160.
  const { look, onFocus } = useFieldInSight(scroller, (covered) => {
    if (covered > 0) scroller.current?.scrollTo({ y: animatedScrollableState.get().contentOffsetY + covered, animated: false });
  });
  return (
    <BottomSheetScrollView
      ref={scroller as RefObject<BottomSheetScrollViewMethods | null>}
      onLayout={() => look()}
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
    >
      <View onFocus={onFocus}>{children}</View>
    </BottomSheetScrollView>
  );
};

/** Between handle and footer; its height is the drawer's natural one. */
export const SheetContent = ({ scrolls, children }: { scrolls: boolean; children?: ReactNode }) => {
  // The measured height of the footer already contains the bottom inset, so one or the other is
  // added, never both.
  const { footer, footerHeight } = useSheetContext();
  const { bottom } = useSafeAreaInsets();
  useKeyboardRoom();
  useTurnedScreen();
  // Switching `scrolls` changes the component's type, so React mounts the children anew and their
  // state is lost.
  const Content = scrolls ? ScrollingContent : BottomSheetView;
  return (
    <Content>
      {children}
      <Spacer vertical={footer ? footerHeight : bottom} />
    </Content>
  );
};
