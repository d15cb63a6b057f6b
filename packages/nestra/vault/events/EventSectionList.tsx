import { Box, pxToNumber, useHandler } from '@component-factory/base';
import { DividerLine, Loader } from '@component-factory/components';
import { FlashList, type FlashListProps, type ListRenderItemInfo } from '@shopify/flash-list';
import { createLook, useDesignSystemTheme, usePrivacy } from '@vantor/core/screen-kit';
import { useCallback } from 'react';
import type { SharedValue } from 'react-native-reanimated';
import { useSelector } from 'react-redux';
import { TryAgain } from '#components/TryAgain.tsx';
import type { Vault } from '#records/types.ts';
import { selectSelectedVault } from '#state/selectors.ts';
import { useMeasures } from '#vault/measures.ts';
import { type EventListRow, isDay, keyOf } from './getTransactionsSectionsList.ts';
import { RenderHeader } from './RenderHeader.tsx';
import { RenderItem } from './RenderItem.tsx';
import { SectionListHeader } from './SectionListHeader.tsx';
import { useVaultEvents } from './useVaultEvents.ts';

interface EventSectionListProps {
  /** How far the list is scrolled: the header over it follows. */
  translateY: SharedValue<number>;
}

type ScrollHandler = NonNullable<FlashListProps<EventListRow>['onScroll']>;

/** What comes later moves what is below it, and not the page. */
const STAY_PUT = { disabled: true };

const typeOf = (row: EventListRow) => (isDay(row) ? 'sectionHeader' : 'row');

const useHasLines = createLook({ tvq: false, qx: true });

/** Stands between two events. */
const EventSectionListItemSeparator = ({ leadingItem }: { leadingItem: EventListRow }) =>
  useHasLines() && !isDay(leadingItem) ? (
    <Box sx={{ ph: 's6' }}>
      <DividerLine backgroundColor="color_01.70" />
    </Box>
  ) : null;

const Rows = ({ vault, translateY }: EventSectionListProps & { vault: Vault }) => {
  const { rows, readNewer, readOlder, failed, hasNext, canReadOn } = useVaultEvents(vault);
  const { localPrivacy } = usePrivacy();
  const { minHeaderHeight } = useMeasures();
  const { spacing } = useDesignSystemTheme();
  const follow: ScrollHandler = useHandler(({ nativeEvent }) => translateY.set(nativeEvent.contentOffset.y));
  const drawRow = useCallback(
    ({ item }: ListRenderItemInfo<EventListRow>) =>
      isDay(item) ? <RenderHeader day={item.day} /> : <RenderItem item={item} privacy={localPrivacy} />,
    [localPrivacy],
  );
  return (
    <FlashList
      data={rows}
      renderItem={drawRow}
      keyExtractor={keyOf}
      getItemType={typeOf}
      ItemSeparatorComponent={EventSectionListItemSeparator}
      ListHeaderComponent={
        <>
          <SectionListHeader selectedVault={vault} />
          {failed === 'newer' && <TryAgain onPress={readNewer} />}
        </>
      }
      ListFooterComponent={
        <>
          {failed === 'older' && <TryAgain onPress={readOlder} />}
          {hasNext && !failed && (
            <Box styles={{ justifyContent: 'center' }}>
              <Loader width={64} height={64} />
            </Box>
          )}
        </>
      }
      maintainVisibleContentPosition={STAY_PUT}
      scrollEventThrottle={1}
      onScroll={follow}
      onEndReachedThreshold={0.1}
      onEndReached={canReadOn ? readOlder : undefined}
      contentContainerStyle={{ paddingTop: minHeaderHeight, paddingBottom: pxToNumber(spacing.s8) }}
    />
  );
};

/** What happened to the selected vault, by day, below what can be done with it. */
export const EventSectionList = (props: EventSectionListProps) => {
  const vault = useSelector(selectSelectedVault);
  return vault && <Rows {...props} vault={vault} />;
};
