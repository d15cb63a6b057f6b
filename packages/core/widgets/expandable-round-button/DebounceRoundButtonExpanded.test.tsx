/*
 * Draws the debounced button in two brands and checks its styles, then how many quick presses get
 * through. Fake timers decide the time between presses.
 */
import { inAurelle, inSolenne, styleOf } from '@component-factory/components/testing';
import { AurelleIconSet } from '@component-factory/icons';
import { Aurelle } from '@component-factory/theme-aurelle';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { DebounceRoundButtonExpanded, type DebounceRoundButtonExpandedProps } from './index.ts';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const draw = async (props: Partial<DebounceRoundButtonExpandedProps>, wrapper = inAurelle) => {
  const minimizedContent = { type: 'icon', source: AurelleIconSet.Plus.Fill } as const;
  await render(<DebounceRoundButtonExpanded expandedContent="Create" minimizedContent={minimizedContent} {...props} />, { wrapper });
  // The label names the button for a screen reader even while it is collapsed, so it can be found
  // by it.
  return screen.getByRole('button', { name: 'Create' });
};

test('it has a look of its own in each brand, and a place when it floats', async () => {
  const positions = { right: 24, bottom: 24 };
  const first = await draw({ positions });
  expect(styleOf(first)).toMatchObject({ backgroundColor: Aurelle.colorPalette.color_02[100], position: 'relative' });
  // It doesn't float, so the given place must not reach its styles.
  expect(styleOf(first)).not.toHaveProperty('right');
  // Otherwise two buttons called Create would be found by the next `draw`.
  await screen.unmount();
  const second = await draw({ floating: true, positions }, inSolenne);
  expect(styleOf(second)).toMatchObject({ backgroundColor: 'black', position: 'absolute', right: 24, bottom: 24 });
});

test('a double tap presses it once', async () => {
  const onPress = jest.fn();
  const button = await draw({ onPress });
  // The presses come at 0, 100 and 500 milliseconds. With the default of 300 the second is ignored
  // and the third counts, which makes two.
  for (const wait of [100, 400, 0]) {
    await fireEvent.press(button);
    await act(() => jest.advanceTimersByTimeAsync(wait));
  }
  expect(onPress).toHaveBeenCalledTimes(2);
});
