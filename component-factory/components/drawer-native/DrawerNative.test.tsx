/*
 * Tests the drawer without a moving sheet. The stub of the sheet library keeps the props it was
 * last drawn with, and the tests call `onAnimate`, `onChange` and `onClose` on them in the order
 * they want to try. The first three tests follow the drawer's phases that way; the last two run
 * the hooks for a turned screen and for gestures alone, against positions set by hand in
 * `mockSheetState`.
 */
import type { BottomSheetProps, GestureEventsHandlersHookType } from '@gorhom/bottom-sheet';
import { act, render, renderHook, screen } from '@testing-library/react-native';
import { delay } from 'es-toolkit';
import type * as React from 'react';
import { Text } from 'react-native';
import { inAurelle as wrapper } from '#testing/inTheme.tsx';
import { DrawerNative, type DrawerNativeProps } from './index.ts';
import { SheetContext, type SheetContextValue } from './SheetContext.ts';
import { useSheetGestures } from './useSheetGestures.ts';
import { useTurnedScreen } from './useTurnedScreen.ts';

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use outer variables only if their
 * names start with "mock".
 */
let mockSheet: BottomSheetProps;
const mockMoves = { close: jest.fn(), snapToIndex: jest.fn() };
/**
 * Positions count from the top of a container 800 high: 300 is the lowest size, 0 the highest, 800
 * closed.
 */
const mockSheetState = {
  position: 300,
  detents: [300, 0],
  way: { nextIndex: -1, nextPosition: 800 },
  stop: jest.fn(),
  toPosition: jest.fn<void, [number]>(),
  onEnd: jest.fn(),
};
jest.mock('@gorhom/bottom-sheet', () => {
  const value = (get: () => unknown) => ({ get, set: () => undefined });
  const { Component } = jest.requireActual<typeof React>('react');
  // A class, because the drawer's ref needs an instance with `close` and `snapToIndex`. Neither
  // moves anything: a test has to report the end of a movement itself.
  class Sheet extends Component<BottomSheetProps> {
    close = mockMoves.close;
    snapToIndex = mockMoves.snapToIndex;
    override render() {
      mockSheet = this.props;
      return this.props.children;
    }
  }
  return {
    ...jest.requireActual<object>('@gorhom/bottom-sheet/mock'),
    __esModule: true,
    default: Sheet,
    ANIMATION_STATUS: { RUNNING: 1 },
    // The values are read through getters at each call, so a test can change `mockSheetState`
    // between two steps of a gesture.
    useBottomSheetInternal: () => ({
      enablePanDownToClose: true,
      animatedPosition: value(() => mockSheetState.position),
      animatedAnimationState: value(() => ({ status: 1, ...mockSheetState.way })),
      animatedDetentsState: value(() => ({ detents: mockSheetState.detents, closedDetentPosition: 800 })),
      animatedLayoutState: value(() => ({ containerHeight: 800 })),
      animateToPosition: mockSheetState.toPosition,
      stopAnimation: mockSheetState.stop,
    }),
    useGestureEventsHandlersDefault: () => ({ handleOnStart: () => undefined, handleOnEnd: mockSheetState.onEnd }),
  };
});
// Forgets the calls alone; what a test writes into `mockSheetState` stays for the next one.
beforeEach(() => jest.clearAllMocks());

const draw = async () => {
  // Phases and closing share one list, so that their order is checked too.
  const told: string[] = [];
  const drawer = (visible: boolean, props?: DrawerNativeProps) => (
    <DrawerNative {...props} visible={visible} onChange={(_, phase) => told.push(phase)} onClose={() => told.push('closed')}>
      <Text>Accounts</Text>
    </DrawerNative>
  );
  const { rerender } = await render(drawer(false), { wrapper });
  const show = (visible: boolean) => rerender(drawer(visible));
  // Reports a whole way in: it starts from closed, at 800, and arrives at the first size, at 300.
  const arrive = () =>
    act(async () => {
      mockSheet.animatedIndex?.set(0);
      mockSheet.onAnimate?.(-1, 0, 800, 300);
      mockSheet.onChange?.(0, 300, 0);
    });
  return { told, show, arrive };
};

test('it stays until it has gone, and tells its owner', async () => {
  const { told, show, arrive } = await draw();
  await show(true);
  await arrive();
  await show(false);
  // The sheet has been asked to close but hasn't reported its end, so the content must still be
  // there.
  expect([mockMoves.close.mock.calls.length, screen.queryByText('Accounts')]).toEqual([1, expect.anything()]);
  await act(async () => mockSheet.onClose?.());
  expect(screen.queryByText('Accounts')).toBeNull();
  expect(told).toEqual(['EXITED', 'closed', 'ENTERING', 'ENTERED', 'EXITING', 'EXITED', 'closed']);
});

// `onClose` is never reported here: the drawer must go without waiting for it, and the late
// `onChange` must not bring it back.
test('one that is wanted no more before it could appear goes at once', async () => {
  const { told, show } = await draw();
  await show(true);
  await act(async () => mockSheet.onAnimate?.(-1, 0, 800, 300)); // it is about to move
  await show(false);
  await act(async () => mockSheet.onChange?.(0, 300, 0)); // and a browser moves it on
  expect([told.at(-1), screen.queryByText('Accounts')]).toEqual(['closed', null]);
});

// The late `onClose` belongs to the first wish to close; taken at its word, it would remove a
// drawer that is wanted again.
test('one that is wanted again on its way out stays', async () => {
  const { told, show, arrive } = await draw();
  await show(true);
  await arrive();
  await show(false);
  await show(true);
  await act(async () => mockSheet.onClose?.()); // the end of the movement that was broken off
  expect([told.at(-1), screen.queryByText('Accounts')]).toEqual(['ENTERED', expect.anything()]);
});

// 541 isn't among the sizes 300 and 0, so that movement is stopped; 0 is one of them, so that one
// goes on.
test.each([
  ['stays when a turned screen has sent it to a size that is no more', { nextIndex: 0, nextPosition: 541 }, true],
  ['goes on to another size', { nextIndex: 1, nextPosition: 0 }, false],
])('one that stands in its place %s', async (_, way, isStopped) => {
  Object.assign(mockSheetState, { position: 300, way });
  await renderHook(useTurnedScreen);
  await act(() => delay(50));
  expect(mockSheetState.stop.mock.calls.length > 0).toBe(isStopped);
});

type PanEvent = Parameters<ReturnType<GestureEventsHandlersHookType>['handleOnEnd']>[1];

// The numbers are the position at the start, the position at the end, the way of the finger and
// its speed. From 300 a pull of 40 comes back and one of 60 closes.
test.each([
  ['a short pull comes back', 300, 340, 40, 0],
  ['a longer one closes', 300, 360, 60, 0],
  ['also from a size with a fraction', 299.6, 360, 60, 0],
  ['one from a higher size doesn’t', 0, 400, 400, 3000],
  ['one that was caught on its way in and let go stays', 700, 700, 0, 0],
])('%s', async (name, start, end, translationY, velocityY) => {
  const context: SheetContextValue = {
    footerHeight: 0,
    openIndex: 0,
    setFooterHeight: jest.fn(),
    isDismissible: true,
    isStill: false,
    close: jest.fn(),
    onDrag: jest.fn(),
  };
  const { result } = await renderHook(useSheetGestures, {
    wrapper: ({ children }) => <SheetContext value={context}>{children}</SheetContext>,
  });
  const event = { translationY, velocityY } as PanEvent;
  mockSheetState.position = start;
  result.current.handleOnStart(2, event);
  mockSheetState.position = end;
  result.current.handleOnEnd(2, event);
  // The expected outcome is read from the case's name, so rewording a name can change what is
  // checked.
  const closes = name.includes('closes') || name.includes('fraction');
  expect(mockSheetState.toPosition.mock.calls.map(([to]) => to)).toEqual(closes ? [800] : []);
  if (closes) return;
  // A pull that doesn't close is left to the library's own handler, with an altered event. From 0,
  // a way of 400 at a speed of 3000 would add up to 0 + 400 + 600 = 1000, far below the lowest
  // size at 300, so the event handed on must be smaller.
  const [, handed] = mockSheetState.onEnd.mock.calls[0] as [number, PanEvent];
  expect(start + handed.translationY + 0.2 * handed.velocityY).toBeLessThanOrEqual(300); // at most to the lowest size
});
