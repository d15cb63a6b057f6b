/*
 * Turns a simulated phone while the drawer is open and checks how far below the top of the screen
 * its panel stands. Fake timers let the two seconds after a turn pass at once, enough for the
 * moves to end.
 */
import { inAurelle } from '@component-factory/components/testing';
import { act, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Dimensions, Text } from 'react-native';
import { ExpandableDrawer, type ExpandableDrawerHandle } from './index.ts';

test('an open drawer stays in sight when the phone is turned', async () => {
  jest.useFakeTimers();
  const ref = createRef<ExpandableDrawerHandle>();
  await render(
    <ExpandableDrawer ref={ref} initialHeight={300}>
      <Text>Content</Text>
    </ExpandableDrawer>,
    { wrapper: inAurelle },
  );
  const turnTo = async (width: number, height: number) => {
    const size = { width, height, scale: 1, fontScale: 1 };
    await act(async () => Dimensions.set({ window: size, screen: size }));
    await act(() => jest.advanceTimersByTimeAsync(2000));
  };
  const isAt = (translateY: number) =>
    expect(screen.getByText('Content').parent?.props.jestAnimatedStyle).toMatchObject({ value: { transform: [{ translateY }] } });
  await act(async () => ref.current?.show());
  await turnTo(400, 800);
  // 300 stay in sight: 800 - 300 = 500 here, and 400 - 300 = 100 once turned.
  isAt(500);
  await turnTo(800, 400);
  isAt(100);
  // Expanded here, it rises by the longer side, 800, which still fills the height after the next
  // turn.
  await act(async () => ref.current?.expand());
  await turnTo(400, 800);
  isAt(0);
});
