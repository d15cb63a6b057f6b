import type { ComponentRef, ReactNode, Ref } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, ScrollView, type ScrollViewProps } from 'react-native';
import { cssToNativeStyle } from '#styles/cssToNativeStyle.ts';
import type { BoxScroll } from './types.ts';

type Offset = { x: number; y: number };
type ScrollBoxProps = Omit<ScrollViewProps, 'ref'> & {
  scroll: BoxScroll;
  onPress?: () => void;
  /** Follows the offset, for a box that others may scroll. */
  trackOffset?: (offset: Offset) => void;
  ref?: Ref<ComponentRef<typeof ScrollView>>;
  children?: ReactNode;
};

type Handler = ((offset: Offset) => void) | undefined;
type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

const withOffset =
  (...handlers: Handler[]) =>
  ({ nativeEvent: { contentOffset } }: ScrollEvent) => {
    for (const handler of handlers) handler?.({ x: contentOffset.x, y: contentOffset.y });
  };

/** The scroll view of a box. */
export const ScrollBox = ({ scroll, onPress, trackOffset, ref, ...props }: ScrollBoxProps) => {
  const { direction = 'vertical', showScrollBar, native = {} } = scroll;
  const { containerProps, bounce = true, onScrollEndDrag, onMomentumScrollEnd, ...settings } = native;
  const isHorizontal = direction === 'horizontal';
  return (
    <ScrollView
      ref={ref}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={containerProps && cssToNativeStyle(containerProps)}
      horizontal={isHorizontal}
      alwaysBounceHorizontal={isHorizontal && bounce}
      alwaysBounceVertical={!isHorizontal && bounce}
      bounces={bounce}
      overScrollMode={bounce ? 'always' : 'never'}
      {...(isHorizontal ? { showsHorizontalScrollIndicator: showScrollBar } : { showsVerticalScrollIndicator: showScrollBar })}
      onTouchEnd={onPress && (() => onPress())}
      onScroll={(trackOffset || scroll.onScroll) && withOffset(trackOffset, scroll.onScroll)}
      onScrollEndDrag={onScrollEndDrag && withOffset(onScrollEndDrag)}
      onMomentumScrollEnd={onMomentumScrollEnd && withOffset(onMomentumScrollEnd)}
      {...settings}
      {...props}
    />
  );
};
