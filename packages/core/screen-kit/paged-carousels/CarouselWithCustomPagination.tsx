import { moveFocus, UNREACHABLE, type ViewElement } from '@component-factory/base';
import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import {
  FlatList,
  type FlatListProps,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';
import { useIsScreenReaderOn } from '#screen-kit/hooks/index.ts';
import { PaginationDots } from './PaginationDots.tsx';

export type PagedCarouselHandle = { goTo: (target: { index: number; animated?: boolean }) => void };

export type CarouselWithCustomPaginationProps<T> = Omit<FlatListProps<T>, 'ref'> & {
  onChange?: (page: number) => void;
  ref?: Ref<PagedCarouselHandle>;
};

const DOT_COLOR = '#2E3641';

/** Pages as wide as the window, with a dot for each below them. The one in view counts as chosen, so a screen reader stays on it. */
export const CarouselWithCustomPagination = <T,>({ data, renderItem, onChange, ref, ...list }: CarouselWithCustomPaginationProps<T>) => {
  const { width } = useWindowDimensions();
  const view = useRef<FlatList<T>>(null);
  const isScreenReaderOn = useIsScreenReaderOn();
  const [page, setPage] = useState(0);
  /** Where it is being taken to; the pages on its way don't count. */
  const target = useRef<number>(undefined);
  const pageInView = useRef<ViewElement>(null);
  const [choice, setChoice] = useState<{ index: number }>();
  useEffect(() => {
    if (choice) moveFocus(pageInView.current);
  }, [choice]);

  const show = (next: number) => {
    setPage(next);
    onChange?.(next);
  };
  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    if (nativeEvent.layoutMeasurement.width === 0) return; // a browser's last word on a page that has just been covered
    const reached = Math.round(nativeEvent.contentOffset.x / width);
    if (reached === target.current) target.current = undefined;
    if (target.current === undefined && reached !== page) show(reached);
  };
  useImperativeHandle(ref, () => ({
    goTo: ({ index, animated = true }) => {
      target.current = index;
      view.current?.scrollToOffset({ offset: index * width, animated });
      show(index);
      setChoice({ index });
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
        renderItem={
          renderItem &&
          ((item) => (
            <View style={{ width }} {...(item.index === page ? { ref: pageInView, tabIndex: -1 } : UNREACHABLE)}>
              {renderItem(item)}
            </View>
          ))
        }
        keyExtractor={(_, index) => String(index)}
        getItemLayout={(_, index) => ({ length: width, offset: index * width, index })} // else it can't go to a page far away
        horizontal
        keyboardShouldPersistTaps="handled"
        showsHorizontalScrollIndicator={false}
        pagingEnabled
        snapToInterval={width}
        snapToAlignment="center"
        decelerationRate="fast"
        scrollEnabled={!isScreenReaderOn}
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
