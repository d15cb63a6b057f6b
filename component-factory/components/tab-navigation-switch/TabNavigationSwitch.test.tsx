import { fireEvent, render, screen } from '@testing-library/react-native';
import { inAurelle as wrapper } from '#testing/inTheme.tsx';
import { TabNavigationSwitch, type TabNavigationSwitchProps } from './index.ts';

const draw = (count: number, props: Partial<TabNavigationSwitchProps>) => (
  <TabNavigationSwitch tabs={['One', 'Two', 'Three', 'Four', 'Five'].slice(0, count).map((title) => ({ title }))} {...props} />
);
const selected = () => screen.getAllByRole('tab').findIndex(({ props }) => props.accessibilityState.selected);

test('it keeps the selection itself, within its tabs', async () => {
  const { rerender } = await render(draw(5, { indexInitialSelected: 2 }), { wrapper });
  expect(selected()).toBe(2);
  await fireEvent.press(screen.getByText('Five'));
  expect(selected()).toBe(4);
  await rerender(draw(3, { indexInitialSelected: 0 }));
  expect(selected()).toBe(2);
});

test('or leaves it to its owner', async () => {
  const onPressTab = jest.fn();
  const { rerender } = await render(draw(5, { indexSelected: 1, onPressTab }), { wrapper });
  await fireEvent.press(screen.getByText('Five'));
  expect([onPressTab.mock.calls, selected()]).toEqual([[[4]], 1]);
  await rerender(draw(5, { indexSelected: 4 }));
  expect(selected()).toBe(4);
});
