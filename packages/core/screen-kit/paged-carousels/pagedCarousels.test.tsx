import { inAurelle } from '@component-factory/components/testing';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { range } from 'es-toolkit';
import { createRef } from 'react';
import { AccessibilityInfo, Dimensions, Text } from 'react-native';
import { CarouselWithCustomPagination, ChipsCarousel, type PagedCarouselHandle } from './index.ts';

test('a page is told once it is more than half in sight; the pages on the way to a chosen one are not', async () => {
  const pages: number[] = [];
  const ref = createRef<PagedCarouselHandle>();
  const { width } = Dimensions.get('window');
  await render(
    <CarouselWithCustomPagination
      ref={ref}
      testID="pages"
      data={['a', 'b', 'c', 'd']}
      renderItem={({ item }) => <Text>{item}</Text>}
      onChange={(page) => pages.push(page)}
    />,
  );
  const scroll = (page: number, visibleWidth = width) =>
    fireEvent.scroll(screen.getByTestId('pages'), {
      nativeEvent: { contentOffset: { x: page * width, y: 0 }, layoutMeasurement: { width: visibleWidth } },
    });
  for (const page of [0.3, 0.6, 1]) await scroll(page);
  await act(async () => ref.current?.goTo({ index: 3 }));
  for (const page of [1.6, 2.4, 3]) await scroll(page);
  await scroll(2.2);
  await scroll(0, 0); // covered by another page
  expect(pages).toEqual([1, 3, 2]);
});

test('there is room for every page at once: a list doesn’t scroll to where it has none', async () => {
  const { width } = Dimensions.get('window');
  await render(<CarouselWithCustomPagination testID="pages" data={range(28)} renderItem={({ item }) => <Text>page {item}</Text>} />);
  const drawn = screen.getAllByText(/^page/, { includeHiddenElements: true }).length;
  const [content] = screen.getByTestId('pages').children;
  const spacer = typeof content === 'object' && content.children.at(-1);
  expect(spacer).toHaveStyle({ width: (28 - drawn) * width });
});

test('a screen reader finds the page in view alone, and going on from it chooses no other', async () => {
  jest.spyOn(AccessibilityInfo, 'isScreenReaderEnabled').mockResolvedValue(true);
  const ref = createRef<PagedCarouselHandle>();
  const chosen = (item: string) => <Text accessibilityRole="button">{item}</Text>;
  await render(<CarouselWithCustomPagination ref={ref} testID="pages" data={['a', 'b']} renderItem={({ item }) => chosen(item)} />);
  expect(screen.getByTestId('pages').props.scrollEnabled).toBe(false);
  expect(screen.getAllByRole('button').map(({ props }) => props.children)).toEqual(['a']);
  await act(async () => ref.current?.goTo({ index: 1 }));
  expect(screen.getAllByRole('button').map(({ props }) => props.children)).toEqual(['b']);
});

test('a chip tells its text, then its place; its owner selects it', async () => {
  const told: unknown[] = [];
  const tell = (value: unknown) => told.push(value);
  const chips = { items: ['10', '20', '30'], testIdAll: 'amount', onChangeValueSelected: tell, onPressChip: tell };
  const { rerender } = await render(<ChipsCarousel {...chips} indexSelected={-1} />, { wrapper: inAurelle });
  await fireEvent.press(screen.getByTestId('amount1'));
  expect(told).toEqual(['20', 1]);
  const selected = () => screen.queryAllByRole('button', { selected: true }).length;
  expect(selected()).toBe(0);
  await rerender(<ChipsCarousel {...chips} indexSelected={1} />);
  expect(selected()).toBe(1);
});
