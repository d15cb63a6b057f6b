/*
 * Checks which rows are open by reading the accessibility state of their buttons, first for lists
 * that keep that state themselves, then for one told from outside, and last which content a row
 * shows.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { inAurelle as wrapper } from '#testing/inTheme.tsx';
import { Accordion, type AccordionProps, ExpandableList, ExpandableListElement, type ExpandableListProps } from './index.ts';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const NAMES = ['First', 'Second', 'Third'];
const items = NAMES.map((text) => ({ header: { text }, body: { text: `${text} answer` } }));
/**
 * The index counts buttons, so it equals the row's index as long as a row renders exactly one
 * button.
 */
const openRows = () => screen.getAllByRole('button').flatMap(({ props }, index) => (props.accessibilityState.expanded ? [index] : []));
const press = async (index: number) => {
  await fireEvent.press(screen.getAllByRole('button')[index]!);
  // Runs the timers due within 400 milliseconds inside act, so the state is read after the updates
  // they cause.
  await act(() => jest.advanceTimersByTimeAsync(400));
  return openRows();
};

// Open rows at the start and after presses on 2, 2, 2 and 0. With autoCollapse, opening 2 closes
// 0; without it both stay open until 0 is pressed. Index 9 matches no row, so nothing is open at
// first.
test.each<[Partial<ExpandableListProps>, number[][]]>([
  [{ autoCollapse: true, initialExpandedIndex: 0 }, [[0], [2], [], [2], [0]]],
  [{ initialExpandedIndex: 0 }, [[0], [0, 2], [0], [0, 2], [2]]],
  [{ initialExpandedIndex: 9 }, [[], [2], [], [2], [0, 2]]],
])('a list with %j opens its rows', async (props, expected) => {
  await render(<ExpandableList items={items} {...props} />, { wrapper });
  const seen = [openRows()];
  for (const index of [2, 2, 2, 0]) seen.push(await press(index));
  expect(seen).toEqual(expected);
});

test('from outside, an accordion opens what it is told to, and tells which row is pressed', async () => {
  const onItemExpand = jest.fn();
  const accordion = (expandedIndexes: number[]) => {
    const rows: AccordionProps['items'] = NAMES.map((name) => ({ header: { startContent: { content: <Text>{name}</Text> } }, body: {} }));
    return <Accordion controlled="outside" items={rows} expandedIndexes={expandedIndexes} onItemExpand={onItemExpand} />;
  };
  const { rerender } = await render(accordion([0, 2]), { wrapper });
  expect(openRows()).toEqual([0, 2]);
  // The press is reported once with index 1, while opening waits for new expandedIndexes.
  await press(1);
  expect(onItemExpand.mock.calls).toEqual([[1]]);
  await rerender(accordion([1]));
  expect(openRows()).toEqual([1]);
});

test('a row shows its text in place of other content', async () => {
  const otherContent = <Text>Other</Text>;
  await render(<ExpandableListElement expanded header={{ text: 'Question', otherContent }} body={{ text: '', otherContent }} />, {
    wrapper,
  });
  expect(screen.getAllByText(/Question|Other/).map(({ props }) => props.children as string)).toEqual(['Question', 'Other']);
});
