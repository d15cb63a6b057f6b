import { act, fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { inAurelle as wrapper } from '#testing/inTheme.tsx';
import { Search, SearchInput, type SearchProps } from './index.ts';

const told: string[] = [];
beforeEach(() => told.splice(0));
const input = () => screen.getByPlaceholderText('Find');

test('words are told once the customer pauses, and can be cleared without the focus', async () => {
  jest.useFakeTimers();
  const onClear = jest.fn();
  await render(<SearchInput label="Find" debounceTime={500} onChangeValue={(text) => told.push(text)} onClear={onClear} />, { wrapper });
  await fireEvent.changeText(input(), 're');
  await act(() => jest.advanceTimersByTimeAsync(400));
  await fireEvent.changeText(input(), 'rent');
  await act(() => jest.advanceTimersByTimeAsync(600));
  await fireEvent.press(screen.getByRole('button', { name: 'Limpar' }));
  await act(() => jest.advanceTimersByTimeAsync(600));
  expect([told, onClear.mock.calls.length]).toEqual([['rent', ''], 1]);
  jest.useRealTimers();
});

test.each<[Partial<SearchProps['buttonProps']>, string]>([
  [{}, 'Filters'],
  [{ filterNumber: 0 }, 'Filters 0'],
  [{ filterNumber: 3 }, 'Filters 3'],
])('with %j the button is called %s', async (buttonProps, name) => {
  const onPress = jest.fn();
  await render(<Search buttonProps={{ label: 'Filters', onPress, ...buttonProps }} />, { wrapper });
  await userEvent.press(screen.getByRole('button', { name }));
  expect(onPress).toHaveBeenCalledTimes(1);
});

test('the field asks for the keyboard at once where its owner wants that', async () => {
  await render(<Search buttonProps={{ label: 'Filters' }} searchInputProps={{ label: 'Find', inputProps: { autoFocus: true } }} />, {
    wrapper,
  });
  expect(input().props.autoFocus).toBe(true);
});
