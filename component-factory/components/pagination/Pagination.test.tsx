import { render, screen, userEvent } from '@testing-library/react-native';
import { inAurelle as wrapper } from '#testing/inTheme.tsx';
import { Pagination, type PaginationProps } from './index.ts';

const draw = (props: Partial<PaginationProps> = {}) => render(<Pagination itemsTotal={100} itemsPerPage={10} {...props} />, { wrapper });
const shown = () =>
  screen
    .getAllByText(/./)
    .map(({ props }) => String(props.children))
    .join(' ');
const page = () => screen.queryByRole('button', { selected: true })?.props.accessibilityLabel;
const arrows = () => screen.getAllByRole('button', { name: /^\D+$/, disabled: false }).map(({ props }) => props.accessibilityLabel);

test.each([
  [1, '1 2 3 ...'],
  [2, '1 2 3 ...'],
  [3, '... 2 3 4'],
  [8, '... 7 8 9'],
  [9, '... 8 9 10'],
  [12, '... 8 9 10'],
  [0, '1 2 3 ...'],
])('on page %d of 10: %s', async (currentPage, pages) => {
  await draw({ currentPage });
  expect(shown()).toBe(pages);
});

test.each([
  [90, 1, ['Página seguinte', 'Última página']],
  [90, 9, ['Primeira página', 'Página anterior']],
  [80, 4, ['Página anterior', 'Página seguinte']],
  [25, 3, ['Página anterior']],
])('of %d items, on page %d, the arrows %j lead on', async (itemsTotal, currentPage, names) => {
  await draw({ itemsTotal, currentPage });
  expect(arrows()).toEqual(names);
});

test('without items there is nowhere to go', async () => {
  await draw({ itemsTotal: 0 });
  expect([screen.queryAllByRole('button', { disabled: false }), page()]).toEqual([[], undefined]);
});

test('a press leads on, and the owner’s page is followed when it changes', async () => {
  const onChange = jest.fn();
  const { rerender } = await draw({ onChange });
  await userEvent.press(screen.getByRole('button', { name: 'Página seguinte' }));
  await userEvent.press(screen.getByText('3'));
  expect([onChange.mock.calls, page()]).toEqual([[[2], [3]], 'Página 3']);
  await rerender(<Pagination itemsTotal={100} itemsPerPage={10} currentPage={7} onChange={onChange} />);
  expect([onChange.mock.calls.length, page()]).toEqual([2, 'Página 7']);
});
