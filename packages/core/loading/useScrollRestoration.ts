import { type ComponentRef, useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native';

/** How far each list was scrolled when its screen left. */
const offsets = new Map<string, number>();

/** Properties for a scroll view that comes back to where the customer left it, once its content is long enough. */
export const useScrollRestoration = (listId: string, loadMore?: () => void) => {
  const ref = useRef<ComponentRef<typeof ScrollView>>(null);
  const awaited = useRef(offsets.get(listId));

  return {
    ref,
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      if (awaited.current === undefined) offsets.set(listId, nativeEvent.contentOffset.y);
    },
    onContentSizeChange: (_width: number, height: number) => {
      if (awaited.current === undefined) return;
      if (height <= awaited.current) {
        loadMore?.();
        return;
      }
      ref.current?.scrollTo({ y: awaited.current, animated: false });
      awaited.current = undefined;
    },
  };
};

/** The same for a list that grows: it asks for more until it is long enough. */
export const useInfiniteScrollRestoration = (listId: string, loadMore: () => void) => useScrollRestoration(listId, loadMore);
