import { type GradientColor, LinearGradient } from '@component-factory/components';
import type { ReactElement, ReactNode } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

type ChoiceListProps<Item> = {
  items: readonly Item[];
  renderItem: (item: Item) => ReactElement;
  keyOf: (item: Item, index: number) => string;
  /** From there on it scrolls. */
  maxHeight: number;
  /** Chips over its lower edge. */
  children: ReactNode;
};

const ROW_HEIGHT = 90;
const ROWS_AT_ONCE = 4;
const WHITE = '#ffffff';
const FADE: readonly GradientColor[] = [
  { value: WHITE, opacity: 0 },
  { value: WHITE, opacity: 100 },
  { value: WHITE, opacity: 100 },
];
const FADE_STOPS = [0, 0.75, 1];

const styles = StyleSheet.create({
  frame: { width: '100%', flexShrink: 1 },
  list: { flexShrink: 1, marginBottom: 24, borderTopWidth: 1, borderTopColor: '#e3e3e3' },
  rows: { paddingBottom: 30 },
  fade: { position: 'absolute', right: 0, bottom: 0, left: 0, height: '20%', pointerEvents: 'none' },
  chips: { position: 'absolute', right: 0, bottom: 0, left: 0, flexDirection: 'row', justifyContent: 'center', backgroundColor: WHITE },
});

/** Rows to choose from above the input; they fade out towards the chips below. */
export const ChoiceList = <Item,>({ items, renderItem, keyOf, maxHeight, children }: ChoiceListProps<Item>) => (
  <View style={styles.frame}>
    <View style={[styles.list, { maxHeight }]}>
      <FlatList
        data={items}
        renderItem={({ item }) => renderItem(item)}
        keyExtractor={keyOf}
        initialNumToRender={ROWS_AT_ONCE}
        contentContainerStyle={[styles.rows, { minHeight: Math.min(ROW_HEIGHT * items.length, maxHeight) }]}
        keyboardShouldPersistTaps="handled"
        nestedScrollEnabled
      />
      <View style={styles.fade}>
        <LinearGradient colors={FADE} locations={FADE_STOPS} />
      </View>
    </View>
    <View style={styles.chips}>{children}</View>
  </View>
);
