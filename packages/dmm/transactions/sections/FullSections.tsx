import { Box } from '@component-factory/base';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSelector } from 'react-redux';
import { selectIsSelecting } from '../selection/selectIsSelecting.ts';
import { TransactionRows } from './TransactionRows.tsx';
import type { ScrollHandler, TransactionsListSectionsProps } from './TransactionsListSectionsProps.ts';
import { useFloatingHeader } from './useFloatingHeader.ts';

/** A page's list, over which the search floats. While transactions are being selected it scrolls with them. */
export const FullSections = ({
  headerHeight,
  stickyHeader = false,
  hideSearchOnScroll = false,
  ...props
}: TransactionsListSectionsProps) => {
  const { listHeaderComponent, searchComponent, searchText, onScroll } = props;
  const isSelecting = useSelector(selectIsSelecting);
  const { height, style, measure, follow, reset } = useFloatingHeader(isSelecting);
  useEffect(reset, [reset, searchText, isSelecting]);

  const scroll: ScrollHandler = (event) => {
    follow(event.nativeEvent.contentOffset.y);
    onScroll?.(event);
  };
  return (
    <View style={styles.page}>
      <TransactionRows
        {...props}
        header={isSelecting && searchComponent}
        topInset={isSelecting ? height : (headerHeight ?? height)}
        onScroll={scroll}
      />
      <Animated.View style={[styles.header, style]} onLayout={measure}>
        <Box sx={{ bg: 'color_01.50' }} styles={{ flexDirection: 'column' }}>
          {stickyHeader && listHeaderComponent}
          {!isSelecting && !hideSearchOnScroll && searchComponent}
        </Box>
      </Animated.View>
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, width: '100%', overflow: 'hidden' },
  header: { position: 'absolute', top: 0, left: 0, right: 0 },
});
