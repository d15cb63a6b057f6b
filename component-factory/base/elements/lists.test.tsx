/*
 * Renders the list inside the theme provider and checks it from outside, by the texts it draws and
 * the callbacks it calls. The first test swaps the data of a mounted list, the second feeds
 * made-up scroll events to a list of 500 rows and compares the reported offsets and indexes.
 */
import { act, fireEvent, render } from '@testing-library/react-native';
import { createRef, useState } from 'react';
import { Text } from 'react-native';
import { TestProvider } from '#theme/TestProvider.tsx';
import { FlatList, type FlatListHandle } from './FlatList.tsx';

const rows = Array.from({ length: 500 }, (_, index) => index);
const scrolled = (y: number) => ({
  nativeEvent: { contentOffset: { x: 0, y }, contentSize: { width: 400, height: 25000 }, layoutMeasurement: { width: 400, height: 900 } },
});

test('an item may keep a state, and starts anew when its view serves another item', async () => {
  const Draft = ({ item }: { item: string }) => {
    const [first] = useState(item);
    return <Text>{`${item} began as ${first}`}</Text>;
  };
  const list = (data: string[]) => (
    <FlatList data={data} renderItem={Draft} keyExtractor={(item) => item} estimatedItemSize={40} height={900} />
  );
  const { getByText, rerender } = await render(list(['Rent']), { wrapper: TestProvider });
  // The second render changes the key from Rent to Food while the list stays mounted. If the old
  // item's state were carried over, the text would read "Food began as Rent".
  await rerender(list(['Food']));
  expect(getByText(/Food/)).toHaveTextContent('Food began as Food');
});

test('a long list draws a part of its items and tells of each new index once', async () => {
  const [onIndexChange, onScroll, ref] = [jest.fn(), jest.fn(), createRef<FlatListHandle>()];
  const { getByTestId, queryAllByText } = await render(
    <FlatList
      testID="list"
      ref={ref}
      data={rows}
      renderItem={({ item, extraData }) => <Text>{`${extraData}${item}`}</Text>}
      extraData="Row "
      estimatedItemSize={40}
      gap={10}
      height={900}
      onScroll={onScroll}
      onIndexChange={onIndexChange}
    />,
    { wrapper: TestProvider },
  );
  expect(queryAllByText(/^Row \d/).length).toBeGreaterThan(5);
  // A row takes 40 plus a gap of 10, so 18 rows fill the height of 900. The bounds leave room for
  // some rows beyond the edge, but not for all 500.
  expect(queryAllByText(/^Row \d/).length).toBeLessThan(50);
  const list = getByTestId('list').queryAll(({ type }) => type === 'RCTScrollView')[0];
  for (const offset of [0, 30, 49, 50, 60, 160, -20]) await act(() => fireEvent.scroll(list as never, scrolled(offset)));
  expect(onScroll.mock.calls.flat()).toEqual([0, 30, 49, 50, 60, 160, -20]);
  // With 50 per row, offsets 30 to 60 all belong to index 1, 160 to index 3 and -20 to index 0.
  // The first event, at 0, reports nothing because the list already stood at index 0.
  expect(onIndexChange.mock.calls.flat()).toEqual([1, 3, 0]);
  expect([ref.current?.getCurrentIndex(), ref.current?.getOffset(3)]).toEqual([0, 150]);
});
