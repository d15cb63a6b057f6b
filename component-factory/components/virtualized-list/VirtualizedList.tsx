import { cssToNativeStyle, useScreenDimensions } from '@component-factory/base';
import { FlashList, type ListRenderItemInfo } from '@shopify/flash-list';
import { useCallback, useState } from 'react';
import { View } from 'react-native';
import { pageStyle } from './pageStyle';
import type { VirtualizedListProps } from './types.ts';
import { useListPosition } from './useListPosition.ts';
import { useVirtualizedListInstance } from './useVirtualizedListInstance.ts';

/** How many items before the wanted one a vertical list opens. */
const RUN_UP = 2;

/** A long list that turns pages, or one that opens a little before the wanted item and moves there. */
export const VirtualizedList = <T,>(props: VirtualizedListProps<T>) => {
  const { data, renderItem, mode, itemSize, scrollToIndex = 0, native = {}, ref } = props;
  const { width: screenWidth } = useScreenDimensions();
  const { list, current, scrollTo, followSwipe, release } = useListPosition(props);
  useVirtualizedListInstance({ ref, current, scrollTo, count: data.length });

  const [viewabilityConfig] = useState(() => ({
    waitForInteraction: true,
    minimumViewTime: 100,
    itemVisiblePercentThreshold: native.itemVisiblePercentThreshold ?? 100,
  }));
  const drawItem = useCallback(
    ({ item, index }: ListRenderItemInfo<T>) => <View style={mode === 'horizontal' && pageStyle}>{renderItem(item, index)}</View>,
    [renderItem, mode],
  );
  if (data.length === 0) return null;

  const { height = itemSize, width = screenWidth, containerProps, extraData } = native;
  const pager = {
    horizontal: true,
    pagingEnabled: true,
    showsHorizontalScrollIndicator: false,
    viewabilityConfig,
    onViewableItemsChanged: followSwipe,
    onScrollBeginDrag: release,
  };
  const first = mode === 'horizontal' ? scrollToIndex : Math.max(0, scrollToIndex - RUN_UP);
  return (
    <View style={cssToNativeStyle({ height, width, ...containerProps })}>
      <FlashList
        ref={list}
        data={data}
        renderItem={drawItem}
        extraData={extraData}
        initialScrollIndex={first || undefined}
        {...(mode === 'horizontal' && pager)}
      />
    </View>
  );
};
