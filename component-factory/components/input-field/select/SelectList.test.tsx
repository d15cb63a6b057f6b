/*
 * Tests the list of options together with its default row, and the cutting of texts into matches.
 * `draw` renders three options with Rui chosen and returns the props, so a test can look at the
 * mocks it didn't pass itself.
 */
import { wait } from '@component-factory/base';
import { act, render, screen, userEvent } from '@testing-library/react-native';
import { inAurelle as wrapper } from '#testing/inTheme.tsx';
import { DefaultItem } from './DefaultItem.tsx';
import { SelectList } from './SelectList.tsx';
import { cutText } from './TextHighlight.tsx';
import type { HighlightRange, SelectListProps, SelectOption } from './types.ts';

/**
 * The ranges have no effect here: `draw` leaves `highlightMatches` unset, so SelectList withholds
 * them and each name stays one piece of text.
 */
const options: SelectOption[] = ['Ana', 'Rui', 'Eva'].map((value) => ({ key: value, value, type: 'item', highlightIndices: [[0, 0]] }));
const draw = async (props: Partial<SelectListProps> = {}) => {
  const list: SelectListProps = {
    options,
    isSelected: ({ key }) => key === 'Rui',
    handleOnChangeSelection: jest.fn(),
    renderItem: (row) => <DefaultItem {...row} key={row.key} />,
    setHighlightedIndex: jest.fn(),
    highlightOrigin: { current: 'keyboard' },
    ...props,
  };
  await render(<SelectList {...list} />, { wrapper });
  await act(() => wait(50)); // until the list has its first rows
  return list;
};

test('an option is chosen by a press', async () => {
  const { handleOnChangeSelection } = await draw();
  expect(screen.getByRole('button', { selected: true })).toHaveTextContent('Rui');
  await userEvent.press(screen.getByText('Eva'));
  expect(handleOnChangeSelection).toHaveBeenCalledWith(options[2]);
});

test('a search without results can’t be chosen', async () => {
  await draw({ options: [{ key: 'none', value: 'No results found', type: 'no-results' }] });
  // SelectList gives this row no `onPress`, and DefaultItem sets the button role only with one.
  expect([screen.getByText('No results found'), screen.queryByRole('button')]).toEqual([expect.anything(), null]);
});

test.each<[HighlightRange[], string]>([
  [[], 'Rainy days'],
  [
    [
      [0, 0],
      [6, 9],
    ],
    '[R]ainy [days]',
  ],
  [
    [
      [3, 20],
      [1, 3],
    ],
    'R[ain][y days]',
  ],
])('the matches %j give %s', (ranges, expected) => {
  const pieces = cutText('Rainy days', ranges);
  // Brackets mark the matches. In the last case the range from 1 comes first, and the one from 3
  // to 20 keeps just what is left, "y days".
  expect(pieces.map(({ text, isMatch }) => (isMatch ? `[${text}]` : text)).join('')).toBe(expected);
});
