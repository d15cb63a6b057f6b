import { Aurelle } from '@component-factory/theme-aurelle';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { inAurelle as wrapper, movingStyleOf } from '#testing/inTheme.tsx';
import { Checkbox, type CheckboxProps } from './index.ts';

type Element = ReturnType<typeof screen.getByRole>;
const box = () => screen.getByRole('checkbox');
const press = () => fireEvent.press(box());
const shown = () => box().props.accessibilityState.checked as boolean | 'mixed';

test('it reports changes of its value, not of the function that it tells', async () => {
  const told: boolean[] = [];
  const free = () => <Checkbox onChange={(checked) => told.push(checked)} />;
  const { rerender } = await render(free(), { wrapper });
  await rerender(free());
  await press();
  expect([shown(), told]).toEqual([true, [false, true]]);
});

test('an owner that gives the value decides alone', async () => {
  const onPress = jest.fn();
  const { rerender } = await render(<Checkbox checked={false} onPress={onPress} />, { wrapper });
  await press();
  expect([shown(), onPress.mock.calls.length]).toEqual([false, 1]);
  await rerender(<Checkbox checked onPress={onPress} />);
  expect(shown()).toBe(true);
});

const { onDefault, onInverse } = Aurelle.components.checkbox.colors.checked;
test.each<[CheckboxProps, string, boolean | 'mixed', number]>([
  [{ initialChecked: true }, onDefault.enabled.borderColor, true, 1],
  [{ initialChecked: true, status: 'disabled' }, onDefault.disabled.borderColor, true, 0],
  [{ initialChecked: true, status: 'error' }, onDefault.error.borderColor, true, 1],
  [{ partially: true }, onDefault.enabled.borderColor, 'mixed', 1],
  [{ checked: true, variant: 'dark' }, onInverse.enabled.borderColor, true, 1],
])('%j', async (props, border, checked, presses) => {
  const warn = jest.spyOn(console, 'warn').mockReturnValue();
  const onPress = jest.fn();
  await render(<Checkbox {...props} onPress={onPress} />, { wrapper });
  const [family, shade] = border.split('.') as ['color_01', 50];
  expect([movingStyleOf(box()).borderColor, shown()]).toEqual([Aurelle.palette.global[family][shade], checked]);
  await press();
  expect([onPress.mock.calls.length, warn.mock.calls.length > 0]).toEqual([presses, props.variant === 'dark']);
  warn.mockRestore();
});

test('the check is drawn stroke by stroke', async () => {
  jest.useFakeTimers();
  await render(<Checkbox />, { wrapper });
  const insideOf = (element: Element) => element.children as Element[];
  const strokes = () => {
    const [mark] = insideOf(box()) as [Element];
    const bars = insideOf(mark).flatMap(insideOf);
    return bars.map((bar) => Number.parseFloat(String(movingStyleOf(bar).width)));
  };
  await press();
  const half = Aurelle.components.checkbox.animationDuration / 2;
  await act(() => jest.advanceTimersByTimeAsync(half - 20));
  const [short, long] = strokes();
  expect([short! > 50, long]).toEqual([true, 0]);
  await act(() => jest.advanceTimersByTimeAsync(half + 60));
  expect(strokes()).toEqual([100, 100]);
  jest.useRealTimers();
});
