/*
 * Shows two lists over the same 5000 numbers, one running down and one across, above a plain
 * ScrollView of twelve rows. The buttons drive each list through its own ref handle. The vertical
 * list reports back through onIndexChange, and that index feeds both the "Now" text and the
 * highlighted row, so scrolling and display form one loop.
 */
import { FlatList, type FlatListHandle, ScrollView, Text, View } from '@component-factory/base';
import { range } from 'es-toolkit';
import { useRef, useState } from 'react';

/**
 * The numbers run from 0 to 4999, so an item equals its own index; Row relies on this when it
 * compares the two. Kept outside Page so that the lists get the same array on each render.
 */
const ROWS = range(5000);
const keyOf = (row: number) => String(row);

/**
 * The row whose item equals extraData gets the stronger background. The ScrollView below passes no
 * extraData, and undefined equals no number, so its rows stay plain. The right-hand text is the
 * row's expected offset: 56 for the row plus a gap of 8 makes 64, so row 3 shows 192 px.
 */
const Row = ({ item, extraData }: { item: number; extraData?: number }) => (
  <View
    sx={{ h: 'xLarge', ph: 's6', radius: 'micro', bg: item === extraData ? 'color_02.80' : 'color_01.50' }}
    styles={{ width: '100%', alignItems: 'center', justifyContent: 'space-between' }}
  >
    <Text appearance="body-100-02" color="color_01.400">{`Row ${item}`}</Text>
    <Text appearance="microcopy-75-02" color="color_01.300">{`${item * 64} px`}</Text>
  </View>
);

const Column = ({ item }: { item: number }) => (
  <View sx={{ size: 'giant', bg: item % 2 ? 'color_02.70' : 'color_02.80' }} styles={{ alignItems: 'center', justifyContent: 'center' }}>
    <Text appearance="headline-100-02" color="color_01.400">
      {item}
    </Text>
  </View>
);

const Step = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <View sx={{ h: 'medium', ph: 's6', radius: 'full', bg: 'color_02.100' }} styles={{ alignItems: 'center' }} onPress={onPress}>
    <Text appearance="body-75-02" color="color_01.50">
      {label}
    </Text>
  </View>
);

export const Page = () => {
  // Null until the list has mounted, hence the optional calls in the press handlers.
  const rows = useRef<FlatListHandle>(null);
  const columns = useRef<FlatListHandle>(null);
  // Handed to the list as extraData because the data array itself doesn't change when the current
  // row does.
  const [index, setIndex] = useState(0);
  return (
    <View
      sx={{ bg: 'color_01.60', radius: 'xxxSmall', w: '100%', maxWidth: 400 }}
      styles={{ flexDirection: 'column', gap: 24, padding: 24 }}
    >
      <View styles={{ gap: 8, alignItems: 'center', flexWrap: 'wrap' }}>
        <Step label="Back" onPress={() => rows.current?.scrollPrev()} />
        <Step label="Next" onPress={() => rows.current?.scrollNext()} />
        <Step label="2500" onPress={() => rows.current?.scrollToIndex({ index: 2500, center: true })} />
        <Text testID="index" appearance="body-100-02" color="color_01.400">{`Now ${index}`}</Text>
      </View>
      <FlatList
        testID="rows"
        ref={rows}
        data={ROWS}
        keyExtractor={keyOf}
        renderItem={Row}
        extraData={index}
        estimatedItemSize={56}
        gap={8}
        height={360}
        stretch
        onIndexChange={setIndex}
      />
      <View styles={{ gap: 8 }}>
        <Step label="Left" onPress={() => columns.current?.scrollPrev()} />
        <Step label="Right" onPress={() => columns.current?.scrollNext()} />
      </View>
      <FlatList
        testID="columns"
        ref={columns}
        data={ROWS}
        keyExtractor={keyOf}
        renderItem={Column}
        estimatedItemSize={96}
        initialIndex={60}
        horizontal
        height={96}
        stretch
        width="100%"
        snapToInterval={96}
      />
      <ScrollView height={96} gap={8} testID="scroll">
        {range(12).map((item) => (
          <Row key={item} item={item} />
        ))}
      </ScrollView>
    </View>
  );
};
