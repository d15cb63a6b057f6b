/*
 * Shows two virtualized lists, a horizontal one of weeks and one of months in the default mode,
 * both driven from outside through handles. Buttons call the handles to move the lists, and the
 * week list reports its index back through `onIndexChanged`, which updates the heading. Indexes
 * count from zero throughout, while the visible labels add one.
 */
import { Text, View } from '@component-factory/base';
import { Button, VirtualizedList, type VirtualizedListHandle } from '@component-factory/components';
import { range } from 'es-toolkit';
import { useRef, useState } from 'react';

const WEEKS = range(52);
const MONTHS = range(36);
/**
 * Shared by the week cells and the native size of their list, so the two stay equal.
 */
const PAGE = { width: 320, height: 72 };

/**
 * Odd and even weeks get different backgrounds, which makes the border between neighbours visible
 * while scrolling.
 */
const Week = ({ week }: { week: number }) => (
  <View styles={{ ...PAGE, alignItems: 'center', justifyContent: 'center' }} sx={{ bg: week % 2 ? 'color_02.70' : 'color_02.80' }}>
    <Text appearance="headline-100-02" color="color_01.400">{`Week ${week + 1}`}</Text>
  </View>
);

/**
 * The height of 160 must equal the `itemSize` given to the months list, since the list works out
 * positions from that number and not from this style.
 */
const Month = ({ month }: { month: number }) => (
  <View styles={{ height: 160, width: PAGE.width, padding: 16 }} sx={{ bg: month % 2 ? 'color_01.60' : 'color_01.70' }}>
    <Text appearance="headline-100-02" color="color_01.400">{`Month ${month + 1}`}</Text>
  </View>
);

export const Page = () => {
  const weeks = useRef<VirtualizedListHandle>(null);
  const months = useRef<VirtualizedListHandle>(null);
  // Starts at the same value as the week list's `scrollToIndex`, so the heading reads "Week 11"
  // before the list has reported anything.
  const [shown, setShown] = useState(10);
  // Separate from `shown`: it is written by the native slide callback, with the direction and the
  // target index plus one.
  const [swipe, setSwipe] = useState('not yet');
  return (
    <View
      sx={{ bg: 'color_01.50', radius: 'xxxSmall', w: '100%', maxWidth: 390 }}
      styles={{ flexDirection: 'column', gap: 20, padding: 24 }}
    >
      <Text appearance="body-100-02" color="color_01.400">{`Week ${shown + 1}; swiped: ${swipe}`}</Text>
      <VirtualizedList
        ref={weeks}
        mode="horizontal"
        data={WEEKS}
        itemSize={PAGE.height}
        scrollToIndex={10}
        onIndexChanged={setShown}
        native={{ ...PAGE, onSlide: (direction, index) => setSwipe(`${direction} to ${index + 1}`) }}
        renderItem={(week) => <Week week={week} />}
      />
      <View styles={{ gap: 12 }}>
        <Button size="small" appearance="outline" onPress={() => weeks.current?.prev()}>
          Back
        </Button>
        <Button size="small" appearance="outline" onPress={() => weeks.current?.next()}>
          Next
        </Button>
        <Button size="small" appearance="outline" onPress={() => weeks.current?.setIndex(0)}>
          First
        </Button>
      </View>
      <VirtualizedList
        ref={months}
        data={MONTHS}
        itemSize={160}
        scrollToIndex={12}
        native={{ width: PAGE.width, height: 400 }}
        renderItem={(month) => <Month month={month} />}
      />
      <Button size="small" appearance="outline" onPress={() => months.current?.setIndex(30)}>
        Month 31
      </Button>
    </View>
  );
};
