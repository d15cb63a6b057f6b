/*
 * Checks the carousel's two callbacks against each other through mounting, two presses on one chip
 * and a new `indexSelected` from the parent.
 */
import { inAurelle as wrapper } from '@component-factory/components/testing';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { ChipsCarouselV1 } from './index.ts';

test('every press is told, a change only when another chip is selected', async () => {
  const [onPressChip, onChange] = [jest.fn(), jest.fn()];
  const items = [{ label: 'One' }, { label: 'Two' }, { label: 'Three' }];
  const carousel = (indexSelected: number) => (
    <ChipsCarouselV1 items={items} indexSelected={indexSelected} onPressChip={onPressChip} onChange={onChange} />
  );
  const { rerender } = await render(carousel(2), { wrapper });
  await fireEvent.press(screen.getByText('Two'));
  await fireEvent.press(screen.getByText('Two'));
  expect(screen.getByRole('button', { selected: true })).toHaveTextContent('Two');
  await rerender(carousel(0));
  expect(onPressChip.mock.calls).toEqual([[1], [1]]);
  // The 2 comes from mounting, the 1 from the first press and the 0 from the new prop; the second
  // press selects nothing new.
  expect(onChange.mock.calls).toEqual([[2], [1], [0]]);
});
