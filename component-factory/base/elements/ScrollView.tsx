/*
 * Wraps the platform's scroll view so that callers deal with one offset, whichever axis it scrolls
 * along. The axis chosen from the properties decides which coordinate onScroll reports and which
 * one the handle's scrollTo sets.
 */
import { type ComponentRef, type ReactNode, type Ref, useImperativeHandle, useRef } from 'react';
import { ScrollView as PlatformScrollView, type ScrollViewProps as PlatformScrollViewProps } from 'react-native';
import { cssToNativeStyle, n, type StyleRecord } from '#styles/index.ts';
import type { LengthText } from '#theme/tokens.ts';
import type { ScrollToOffset } from './useScrollController.ts';

export type ScrollViewHandle = { scrollTo: (params: ScrollToOffset) => void };
export type ScrollViewProps = Pick<PlatformScrollViewProps, 'snapToAlignment' | 'snapToInterval'> & {
  horizontal?: boolean;
  direction?: 'horizontal' | 'vertical';
  /**
   * Stops scrolling by touch; scrollTo on the handle still moves the view.
   */
  disableScroll?: boolean;
  showScrollbar?: boolean;
  onScroll?: (offset: number) => void;
  /** Between the children. */
  gap?: number | string;
  /**
   * Width and height are each set as minimum and maximum alike, so that neither the content nor a
   * flex parent changes them. Entries in styles come later and can replace these limits.
   */
  width?: number | LengthText;
  height?: number | LengthText;
  styles?: StyleRecord;
  testID?: string;
  ref?: Ref<ScrollViewHandle>;
  children?: ReactNode;
};

export const ScrollView = ({
  horizontal,
  direction,
  snapToAlignment,
  snapToInterval,
  disableScroll,
  showScrollbar = false,
  onScroll,
  gap,
  width,
  height,
  styles,
  testID,
  ref,
  children,
}: ScrollViewProps) => {
  const isHorizontal = horizontal || direction === 'horizontal';
  const view = useRef<ComponentRef<typeof PlatformScrollView>>(null);
  // Without a dependency list the handle is made anew after each render, so scrollTo uses the
  // current axis. Before the view is mounted it does nothing.
  useImperativeHandle(ref, () => ({
    scrollTo: ({ offset, animated }) => view.current?.scrollTo({ [isHorizontal ? 'x' : 'y']: offset, animated }),
  }));
  return (
    <PlatformScrollView
      ref={view}
      horizontal={isHorizontal}
      snapToAlignment={snapToAlignment}
      snapToInterval={snapToInterval}
      decelerationRate="fast"
      scrollEnabled={!disableScroll}
      showsHorizontalScrollIndicator={showScrollbar}
      showsVerticalScrollIndicator={showScrollbar}
      keyboardShouldPersistTaps="handled"
      scrollEventThrottle={16}
      onScroll={({ nativeEvent: { contentOffset } }) => onScroll?.(isHorizontal ? contentOffset.x : contentOffset.y)}
      contentContainerStyle={{ gap: n(gap) }}
      style={cssToNativeStyle({ minWidth: width, maxWidth: width, minHeight: height, maxHeight: height, ...styles })}
      testID={testID}
    >
      {children}
    </PlatformScrollView>
  );
};
