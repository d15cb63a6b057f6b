import { inAurelle, inSolenne } from '@component-factory/components/testing';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { MenuCallout, type MenuCalloutProps } from './index.ts';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  ['first', inAurelle],
  ['second', inSolenne],
])('the menu of the %s brand opens at a press, closes and then says that it has gone', async (_, wrapper) => {
  const [onShowCallout, onHideCallout, onAnimationEnd] = [jest.fn(), jest.fn(), jest.fn()];
  const props: MenuCalloutProps = { itemsCallout: [{ title: 'History' }], visible: false, onShowCallout, onHideCallout, onAnimationEnd };
  const { rerender } = await render(<MenuCallout {...props} />, { wrapper });
  await fireEvent.press(screen.getByRole('button', { name: 'Mais opções' }));
  expect(onShowCallout).toHaveBeenCalledTimes(1);

  await rerender(<MenuCallout {...props} visible />);
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(screen.getByText('History')).toBeTruthy();
  onAnimationEnd.mockClear();
  await rerender(<MenuCallout {...props} />);
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect([screen.queryByText('History'), onAnimationEnd.mock.calls.length]).toEqual([null, 1]);
});

test('what its owner gives it opens and closes the menu in place of the icons', async () => {
  const [onShowCallout, onHideCallout] = [jest.fn(), jest.fn()];
  const props = { itemsCallout: [], onShowCallout, onHideCallout, textCalloutComponent: <Text>Edit</Text> };
  const { rerender } = await render(<MenuCallout {...props} visible={false} />, { wrapper: inAurelle });
  await fireEvent.press(screen.getByRole('button', { name: 'Edit' }));
  expect([onShowCallout.mock.calls.length, screen.queryByRole('button', { name: 'Mais opções' })]).toEqual([1, null]);
  await rerender(<MenuCallout {...props} visible />);
  await fireEvent.press(screen.getByText('Edit', { includeHiddenElements: true }));
  expect([onShowCallout.mock.calls.length, onHideCallout.mock.calls.length]).toEqual([1, 1]);
});
