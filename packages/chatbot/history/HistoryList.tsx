import { Box, cssUnitToNumber, useThemeSpacing } from '@component-factory/base';
import { FlashList, type ListRenderItemInfo, type ViewToken } from '@shopify/flash-list';
import { useCallback, useState } from 'react';
import { Dimensions, type NativeScrollEvent, type NativeSyntheticEvent, View } from 'react-native';
import type { HistoryListEntry } from './entries.ts';
import { HistoryDataInfo } from './HistoryDataInfo.tsx';
import { HistoryHeader } from './HistoryHeader.tsx';
import { HistoryMessage } from './messages/HistoryMessage.tsx';
import type { HistoryMatch } from './search/getMatches.ts';
import { useShowMatch } from './search/useShowMatch.ts';

interface HistoryListProps {
  entries: readonly HistoryListEntry[];
  matchesById: Readonly<Record<string, readonly HistoryMatch[]>>;
  currentMatch?: HistoryMatch;
}

const DRAW_DISTANCE = Dimensions.get('screen').height;
const FROM_BOTTOM = { startRenderingFromBottom: true };
const NEAR_TOP = 20;

const keyOf = ({ messageId }: HistoryListEntry) => messageId;
const typeOf = (entry: HistoryListEntry) => (entry.isSection ? 'sectionHeader' : entry.component.uiComponentType);

/** The conversations, from the newest message up. */
export const HistoryList = ({ entries, matchesById, currentMatch }: HistoryListProps) => {
  const { s5 } = useThemeSpacing();
  const [section, setSection] = useState(entries.at(-1)?.section);
  const [headerHeight, setHeaderHeight] = useState(0);
  const [isBelowTop, setIsBelowTop] = useState(true);

  const searching = useShowMatch(entries, headerHeight, currentMatch);

  const nameSection = useCallback(
    ({ viewableItems }: { viewableItems: ViewToken<HistoryListEntry>[] }) =>
      setSection((latest) => viewableItems[0]?.item.section ?? latest),
    [],
  );
  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => setIsBelowTop(nativeEvent.contentOffset.y >= NEAR_TOP);

  const drawRow = useCallback(
    ({ item, index }: ListRenderItemInfo<HistoryListEntry>) => {
      if (!item.isSection) {
        const isHere = currentMatch?.messageId === item.messageId;
        return (
          <HistoryMessage message={item} messageMatches={matchesById[item.messageId]} currentMatch={isHere ? currentMatch : undefined} />
        );
      }
      if (index === entries.length - 1) return <Box sx={{ pv: 's8' }} />;
      return (
        <Box sx={{ pv: 's6' }} styles={{ justifyContent: 'center' }}>
          <HistoryDataInfo {...item.section} />
        </Box>
      );
    },
    [entries, matchesById, currentMatch],
  );
  return (
    <View style={{ flex: 1 }}>
      <HistoryHeader section={section} shadow={isBelowTop} onHeight={setHeaderHeight} />
      <FlashList
        {...searching}
        data={entries}
        renderItem={drawRow}
        keyExtractor={keyOf}
        getItemType={typeOf}
        maintainVisibleContentPosition={FROM_BOTTOM}
        drawDistance={DRAW_DISTANCE}
        contentContainerStyle={{ paddingHorizontal: cssUnitToNumber(s5) }}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="interactive"
        scrollEventThrottle={16}
        onScroll={onScroll}
        onViewableItemsChanged={nameSection}
      />
    </View>
  );
};
