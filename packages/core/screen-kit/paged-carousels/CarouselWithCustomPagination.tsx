import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import {
  FlatList,
  type FlatListProps,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';
import { PaginationDots } from './PaginationDots.tsx';

export type PagedCarouselHandle = { goTo: (target: { index: number; animated?: boolean }) => void };

export type CarouselWithCustomPaginationProps<T> = Omit<FlatListProps<T>, 'ref'> & {
  onChange?: (page: number) => void;
  ref?: Ref<PagedCarouselHandle>;
};

const DOT_COLOR = '#2E3641';

/** Pages as wide as the window, with a dot for each below them. */
export const CarouselWithCustomPagination = <T,>({ data, renderItem, onChange, ref, ...list }: CarouselWithCustomPaginationProps<T>) => {
  const { width } = useWindowDimensions();
  const view = useRef<FlatList<T>>(null);
  const [page, setPage] = useState(0);
  /** Where it is being taken to; the pages on its way don't count. */
  const target = useRef<number>(undefined);

  const show = (next: number) => {
    setPage(next);
    onChange?.(next);
  };
  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const reached = Math.round(nativeEvent.contentOffset.x / width);
    if (reached === target.current) target.current = undefined;
    if (target.current === undefined && reached !== page) show(reached);
  };
  useImperativeHandle(ref, () => ({
    goTo: ({ index, animated = true }) => {
      target.current = index;
      view.current?.scrollToOffset({ offset: index * width, animated });
      show(index);
    },
  }));

  const count = data?.length ?? 0;
  if (count > 0 && page >= count) setPage(count - 1);
  return (
    <View>
      <FlatList
        {...list}
        ref={view}
        data={data}
        renderItem={renderItem && ((item) => <View style={{ width }}>{renderItem(item)}</View>)}
        keyExtractor={(_, index) => String(index)}
        horizontal
        showsHorizontalScrollIndicator={false}
        pagingEnabled
        snapToInterval={width}
        snapToAlignment="center"
        decelerationRate="fast"
        onScroll={follow}
        onScrollBeginDrag={() => {
          target.current = undefined;
        }}
      />
      {count > 1 && (
        <View style={styles.dots}>
          <PaginationDots curPage={page} maxPage={count} activeDotColor={DOT_COLOR} />
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({ dots: { width: '100%', alignItems: 'center' } });
