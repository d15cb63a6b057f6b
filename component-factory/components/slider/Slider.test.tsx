import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { GestureHandlerRootView, type PanGestureConfig, State } from 'react-native-gesture-handler';
import { fireGestureHandler, getByGestureTestId } from 'react-native-gesture-handler/jest-utils';
import { inAurelle as wrapper } from '#testing/inTheme.tsx';
import { Slider, type SliderProps } from './index.ts';

const WIDTH = 300;
const draw = async (props: SliderProps = {}) => {
  const told: unknown[] = [];
  const handlers = {
    onChangeValue: (value: unknown) => told.push(value),
    onChangePercent: (percent: number) => told.push(`${percent}%`),
    onChangePercentage: (fraction: number) => told.push(`${fraction} of 1`),
  };
  const slider = (changed?: SliderProps) => (
    <GestureHandlerRootView>
      <Slider {...({ testID: 'slider', ...props, ...handlers, ...changed } as SliderProps)} />
    </GestureHandlerRootView>
  );
  const { rerender } = await render(slider(), { wrapper });
  await fireEvent(screen.getByTestId('slider'), 'layout', { nativeEvent: { layout: { x: 0, y: 0, width: WIDTH, height: 40 } } });
  const since = () => told.splice(0);
  return { since, change: (changed: SliderProps) => rerender(slider(changed)) };
};
const drag = (...places: number[]) =>
  act(async () =>
    fireGestureHandler(getByGestureTestId('slider-drag'), [
      { state: State.BEGAN, absoluteX: places[0] },
      ...places.map((absoluteX) => ({ state: State.ACTIVE, absoluteX })),
      { state: State.END, absoluteX: places.at(-1) },
    ]),
  );
const tap = (x: number) =>
  act(async () =>
    fireGestureHandler(getByGestureTestId('slider-tap'), [
      { state: State.BEGAN, x },
      { state: State.ACTIVE, x },
      { state: State.END, x },
    ]),
  );
const shown = () => screen.getByTestId('slider').props.accessibilityValue.now;

test('it tells where it stands at first, and each value once it is chosen', async () => {
  const { since } = await draw({ value: 50 });
  expect(since()).toEqual(['50%', '0.5 of 1']);
  await drag(10, 40, 70);
  expect([since(), shown()]).toEqual([[70, '70%', '0.7 of 1'], 70]);
  await drag(10, 900);
  expect(since()).toEqual([100, '100%', '1 of 1']);
  await tap(0);
  expect(since()).toEqual([0, '0%', '0 of 1']);
});

test('its handle grows while a finger is on it, also one that doesn’t move', async () => {
  await draw({ value: 50 });
  const { onBegin, onFinalize } = getByGestureTestId('slider-drag').config as PanGestureConfig;
  const hasSize = (width: number) =>
    waitFor(() => expect(screen.getByTestId('slider-handle-external-circle').props.jestAnimatedStyle.value).toMatchObject({ width }));
  await act(async () => onBegin?.({ absoluteX: 10 } as never));
  await hasSize(32);
  await act(async () => onFinalize?.({ canceled: true } as never));
  await hasSize(28);
});

test('its owner’s value, range and steps hold', async () => {
  const { since, change } = await draw({ value: 10 });
  await tap(150);
  since();
  await change({ value: 10, minValue: 5, maxValue: 20, step: 5 });
  expect([since(), shown()]).toEqual([['33.33%', `${1 / 3} of 1`], 10]);
});

test('of marks it tells the mark itself', async () => {
  const marks = [{ value: 10 }, { value: 20 }, { value: 500 }];
  const { since } = await draw({ marks, value: 20 });
  expect([since(), shown()]).toEqual([['50%', '0.5 of 1'], 50]);
  await tap(290);
  expect([since()[0], shown()]).toEqual([marks[2], 100]);
});

test.each([
  [false, [60, 50, 40, 50, 0, 20]],
  [true, []],
])('a screen reader, keys and fingers move it, unless it is disabled: %s', async (disabled, values) => {
  const { since } = await draw({ value: 50, step: 10, disabled });
  const move = (actionName: string) => fireEvent(screen.getByTestId('slider'), 'accessibilityAction', { nativeEvent: { actionName } });
  for (const action of ['increment', 'decrement', 'decrement']) await move(action);
  await fireEvent(screen.getByTestId('slider'), 'keyDown', { nativeEvent: { key: 'ArrowRight' }, preventDefault: jest.fn() });
  await tap(0);
  await drag(10, 70);
  expect(since().filter((value) => typeof value === 'number')).toEqual(values);
});
