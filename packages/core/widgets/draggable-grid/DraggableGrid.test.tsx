/*
 * Drives the grid through its public props in a simulated environment, where nothing is laid out
 * unless a test says so. `draw` renders it and hands back helpers that play the parts of the
 * layout, the finger and the parent. Tiles must be measured before they can be dragged or moved,
 * as the grid stays hidden until then. The results are read from the calls of `onDragEnd`.
 */
import { inAurelle as wrapper } from '@component-factory/components/testing';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { GestureHandlerRootView, State } from 'react-native-gesture-handler';
import { fireGestureHandler, getByGestureTestId } from 'react-native-gesture-handler/jest-utils';
import { configureReanimatedLogger, ReanimatedLogLevel } from 'react-native-reanimated';
import { DraggableGrid, type DraggableGridProps } from './index.ts';

configureReanimatedLogger({ level: ReanimatedLogLevel.error }); // it can't measure or scroll here
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());
/**
 * A drop is reported when the glide home ends, so the clock has to run on before a test looks at
 * the callback.
 */
const pass = () => act(() => jest.advanceTimersByTimeAsync(1000));

type Vault = { id: number };
const VAULTS: readonly Vault[] = [{ id: 7 }, { id: 3 }, { id: 5 }, { id: 4 }];
const renderItem = ({ id }: Vault) => <Text>{`Vault ${id}`}</Text>;
/**
 * Not loading by its own account, so the text shows just while heights are missing, unless a test
 * overrides it.
 */
const loading = { isLoading: false, renderCustomLoadingAnimation: () => <Text>Loading</Text> };

const draw = async (props: Partial<DraggableGridProps<Vault>> = {}) => {
  const onDragEnd = jest.fn();
  const grid = (more: Partial<DraggableGridProps<Vault>> = {}) => (
    <GestureHandlerRootView>
      <DraggableGrid data={VAULTS} mode="sideBySide" externalLoading={loading} {...{ renderItem, onDragEnd }} {...props} {...more} />
    </GestureHandlerRootView>
  );
  const { rerender } = await render(grid(), { wrapper });
  const measure = async (ids: readonly number[]) => {
    for (const id of ids) {
      // Unmeasured tiles are hidden from screen readers, and a plain query would miss them.
      let tile = screen.getByText(`Vault ${id}`, { includeHiddenElements: true });
      // The text has no `onLayout` itself; the nearest ancestor with one is the item's outer view.
      while (!tile.props.onLayout) tile = tile.parent!;
      await fireEvent(tile, 'layout', { nativeEvent: { layout: { width: 100, height: 100 } } });
    }
    await pass();
  };
  const drag = async (id: number, translationX: number, translationY: number) => {
    const at = (x: number, y: number) => ({ translationX: x, translationY: y });
    // The first ACTIVE picks the item up, the second moves it and END drops it.
    await act(async () =>
      fireGestureHandler(getByGestureTestId(`draggable-${id}`), [
        { state: State.BEGAN, ...at(0, 0) },
        { state: State.ACTIVE, ...at(0, 0) },
        { state: State.ACTIVE, ...at(translationX, translationY) },
        { state: State.END, ...at(translationX, translationY) },
      ]),
    );
    await pass();
  };
  return { onDragEnd, measure, drag, redraw: (more: Partial<DraggableGridProps<Vault>>) => rerender(grid(more)) };
};
/**
 * Ids have one digit here, so the joined keys read as the order.
 */
const reported = (onDragEnd: jest.Mock) => onDragEnd.mock.lastCall?.[0].join('');

test('it shows its items once it knows all their heights', async () => {
  const { measure, redraw } = await draw();
  await measure([7, 3, 5]);
  screen.getByText('Loading');
  expect(screen.queryByText('Vault 7')).toBeNull();
  await measure([4]);
  screen.getByText('Vault 7');
  expect(screen.queryByText('Loading')).toBeNull();
  await redraw({ externalLoading: { ...loading, isLoading: true } });
  screen.getByText('Loading');
});

test('a dropped item is reported with the order of all, until a new list comes', async () => {
  const { onDragEnd, measure, drag, redraw } = await draw();
  await measure([7, 3, 5, 4]);
  // Held at 0,90, item 7 is 90 from its home but 10 from 0,100, the home of item 5, so these two
  // change places.
  await drag(7, 0, 90);
  expect(onDragEnd).toHaveBeenLastCalledWith(['5', '3', '7', '4'], { 5: 0, 3: 1, 7: 2, 4: 3 });
  // Too short a way to change places, yet the drop is still reported, with the order left by the
  // drag before.
  await drag(5, 2, 2);
  expect(reported(onDragEnd)).toBe('5374');
  // The same items in a new array are enough to bring back the order of `data`.
  await redraw({ data: [...VAULTS] });
  await pass();
  await drag(7, 2, 2);
  expect(reported(onDragEnd)).toBe('7354');
  expect(onDragEnd).toHaveBeenCalledTimes(3);
});

test('a screen reader moves an item by one place, and not past the ends', async () => {
  const { onDragEnd, measure, redraw } = await draw();
  await measure([7, 3, 5, 4]);
  const move = async (place: number, actionName: string) => {
    // Places count from 1 for a screen reader, and the control is looked up anew because each move
    // changes who stands where.
    const control = screen.getAllByRole('slider').find(({ props }) => props['aria-valuenow'] === place)!;
    await fireEvent(control, 'accessibilityAction', { nativeEvent: { actionName } });
  };
  await move(1, 'increment');
  expect(reported(onDragEnd)).toBe('3754');
  await move(4, 'decrement');
  expect(reported(onDragEnd)).toBe('3745');
  await move(4, 'increment');
  await move(1, 'decrement');
  expect(onDragEnd).toHaveBeenCalledTimes(2);
  await redraw({ editing: false });
  expect(screen.queryByRole('slider')).toBeNull();
});
