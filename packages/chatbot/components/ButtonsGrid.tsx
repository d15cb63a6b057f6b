import { chunk } from 'es-toolkit';
import type { ReactElement } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

type ButtonsGridProps = { buttons?: readonly ReactElement[]; hideButtons?: boolean };

const NONE: readonly ReactElement[] = [];
const MOST_IN_ROW = 4;
const MOST_IN_TWO_COLUMNS = 8;

const styles = StyleSheet.create({
  wrapping: { flexDirection: 'row', flexWrap: 'wrap', flex: 1, paddingHorizontal: 16 },
  scroller: { paddingBottom: 6 },
  grid: { paddingHorizontal: 16 },
  row: { flexDirection: 'row' },
});

/** Chips below a message: a few wrap, more stand in columns that scroll sideways. */
export const ButtonsGrid = ({ buttons = NONE, hideButtons = false }: ButtonsGridProps) => {
  if (hideButtons) return null;
  if (buttons.length <= MOST_IN_ROW) return <View style={styles.wrapping}>{buttons}</View>;
  const rows = chunk(buttons, buttons.length <= MOST_IN_TWO_COLUMNS ? 2 : 3);
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.scroller}
    >
      <View style={styles.grid}>
        {rows.map((row, index) => (
          // oxlint-disable-next-line react/no-array-index-key -- rows never change
          <View key={index} style={styles.row}>
            {row}
          </View>
        ))}
      </View>
    </ScrollView>
  );
};
