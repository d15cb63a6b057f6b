import { fireEvent, render } from '@testing-library/react-native';
import { inAurelle as wrapper } from '#testing/inTheme.tsx';
import { SegmentedControl, type SegmentedControlProps } from './index.ts';

const options = (count: number) => ['Day', 'Week', 'Month'].slice(0, count).map((text) => ({ text }));

const draw = async (props: Omit<SegmentedControlProps, 'onChange'>) => {
  const told: number[] = [];
  const control = (next: typeof props) => <SegmentedControl {...next} onChange={(index) => told.push(index)} />;
  const view = await render(control(props), { wrapper });
  return {
    told,
    active: () => view.queryAllByRole('tab').findIndex(({ props: { accessibilityState } }) => accessibilityState.selected),
    press: (name: string) => fireEvent.press(view.getByRole('tab', { name })),
    update: (next: typeof props) => view.rerender(control(next)),
  };
};

test('with two options, every press switches', async () => {
  const { press, active, told } = await draw({ items: options(2) });
  await press('Day');
  expect(active()).toBe(1);
  await press('Day');
  expect(told).toEqual([1, 0]);
});

test('with more, a press chooses', async () => {
  const { press, told } = await draw({ items: options(3) });
  await press('Week');
  await press('Week');
  expect(told).toEqual([1]);
});

test('an owner that gives the active option decides alone', async () => {
  const onPress = jest.fn();
  const items = [{ text: 'Day', onPress }, ...options(3).slice(1)];
  const { press, active, update } = await draw({ items, itemActiveIndex: 7 });
  expect(active()).toBe(2);
  await press('Day');
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(active()).toBe(2);
  await update({ items, itemActiveIndex: 0 });
  expect(active()).toBe(0);
});

test('when options go, the last one left is active; without any there is nothing to tell', async () => {
  const { active, told, update } = await draw({ items: [] });
  await update({ items: options(3) });
  expect(active()).toBe(0);
  await update({ items: options(3), itemActiveIndex: 2 });
  await update({ items: options(2), itemActiveIndex: 2 });
  expect(active()).toBe(1);
  await update({ items: [] });
  expect(told).toEqual([2, 1]);
});
