/*
 * Tests the platform helpers: the choice by system, announcements, classes of screen width, layout
 * arithmetic and the measuring of elements. Hooks run in small components that copy their results
 * to outer variables. Window sizes are set through `Dimensions` and layout events are fired by
 * hand, so the numbers don't depend on a real layout.
 */
import { NavigationContext, type NavigationProp, type ParamListBase } from '@react-navigation/native';
import { act, fireEvent, render, renderHook } from '@testing-library/react-native';
import { AccessibilityInfo, Dimensions, View as PlatformView } from 'react-native';
import { View } from '#elements/View.tsx';
import { TestProvider } from '#theme/TestProvider.tsx';
import { alignItemsPolyfill, transformOriginPolyfill } from './layout.ts';
import { Platform } from './Platform.ts';
import { useAnnouncement } from './useAnnouncement.ts';
import { useBreakpoint, useDevice, useDeviceSelect } from './useDevice.ts';
import { useMeasurements } from './useMeasurements.ts';

// The system's own entry wins, then `native`, then `default`. Entries for other systems are passed
// over, so the last case has nothing left to choose and gives undefined.
test.each([
  [{ ios: 1, native: 2, default: 3 }, 1],
  [{ android: 1, native: 2, default: 3 }, 2],
  [{ web: 1, default: 3 }, 3],
  [{ android: 1, web: 2 }, undefined],
])('an iPhone chooses from %j', (choices, chosen) => expect(Platform.select(choices)).toBe(chosen));

test('what several open pages say is read aloud once, for the one in front', async () => {
  // `spyOn` hands back an existing spy if the method is already mocked, so earlier calls are
  // cleared before counting.
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockClear();
  const Notice = () => {
    useAnnouncement('Please wait');
    return null;
  };
  // The two pages differ only in their focus. If the hook ignored it, the text would be announced
  // twice.
  const page = (isFocused: boolean) => (
    <NavigationContext value={{ isFocused: () => isFocused } as NavigationProp<ParamListBase>}>
      <Notice />
    </NavigationContext>
  );
  await render(
    <>
      {page(false)}
      {page(true)}
    </>,
  );
  expect(announce.mock.calls.map(([text]) => text)).toEqual(['Please wait']);
});

test('the class of the screen follows its width', async () => {
  const window = { width: 767, height: 800, scale: 1, fontScale: 1 };
  const resize = (width: number) => act(() => Dimensions.set({ window: { ...window, width }, screen: window }));
  // Set before the first render, so that the first result doesn't depend on the environment's own
  // window size.
  await resize(767);
  const { result } = await renderHook(() => [
    useBreakpoint(),
    useDevice().deviceFamily,
    useDeviceSelect({ default: 'any', tablet: ({ clientWidth }) => `${clientWidth} wide` }),
  ]);
  const seen = [result.current];
  // The widths lie right at the limits: 768 is the first tablet width, 1023 the last, and 1024
  // already belongs to the next class.
  for (const width of [768, 1023, 1024]) {
    await resize(width);
    seen.push(result.current);
  }
  expect(seen).toEqual([
    ['mobile', 'mobile', 'any'],
    ['tablet', 'tablet', '768 wide'],
    ['tablet', 'tablet', '1023 wide'],
    ['desktop', 'laptop', 'any'],
  ]);
});

test('places by margins and shifts', () => {
  // Of 56 the item leaves 32 free; half of that is 16, and the offset of 2 makes 18. With
  // `flex-end` the whole 32 goes above the item.
  expect(alignItemsPolyfill({ container: 56, item: 24, offset: 2, spacings: { marginLeft: 8 } })).toEqual({ marginTop: 18, marginLeft: 8 });
  expect(alignItemsPolyfill({ container: 56, item: 24, align: 'flex-end' })).toEqual({ marginTop: 32 });
  // Scaled to half about its middle, a view 100 wide would have its left edge at 25; the shift of
  // (0 - 50) * 0.5 = -25 brings it back to 0.
  expect(transformOriginPolyfill({ layout: { width: 100 }, options: { scale: 0.5 }, origin: { x: 0 } })).toEqual({ translateX: -25 });
});

const layout = (width: number) => ({ nativeEvent: { layout: { x: 1, y: 2, width, height: 10 } } });

test('an element is measured with each layout, until it goes', async () => {
  const seen: unknown[] = [];
  const Measured = ({ isShown }: { isShown: boolean }) => {
    // A width of -1 can't come from a layout, so it shows when the initial measurements are in
    // use.
    const [ref, { width }, control] = useMeasurements({ initialMeasurements: { width: -1 } });
    seen.push(width);
    // Pressing sets a width through the control, without a layout event.
    return <>{isShown && <View testID="view" ref={ref} onPress={() => control.next({ width: 99 } as never)} />}</>;
  };
  const { getByTestId, rerender } = await render(<Measured isShown />, { wrapper: TestProvider });
  await fireEvent(getByTestId('view'), 'layout', layout(20));
  await fireEvent(getByTestId('view'), 'layout', layout(30));
  await fireEvent.press(getByTestId('view'));
  await rerender(<Measured isShown={false} />);
  // Renders that repeat a width are dropped first. `arrayContaining` then checks that each width
  // was seen, but not in which order.
  expect(seen.filter((width, index) => width !== seen[index - 1])).toEqual(expect.arrayContaining([-1, 20, 30, 99]));
  // Once the element has gone, the measurements fall back to the initial ones.
  expect(seen.at(-1)).toBe(-1);
});

test('a list of elements is measured one by one', async () => {
  let heights: unknown[] = [];
  const Measured = () => {
    const [refs, records] = useMeasurements({ length: 2 });
    // A record can be absent as long as its element has not been measured.
    heights = records.map((record) => record?.width);
    return (
      <PlatformView>
        <View ref={refs[0]} />
        <View testID="second" ref={refs[1]} />
      </PlatformView>
    );
  };
  const { getByTestId } = await render(<Measured />, { wrapper: TestProvider });
  // Only the second element gets a layout event, so the width must land at index 1, the place of
  // its ref.
  await fireEvent(getByTestId('second'), 'layout', layout(30));
  expect(heights[1]).toBe(30);
});

test('what is not mounted can not be measured', async () => {
  const { result } = await renderHook(() => useMeasurements());
  // No element ever received the ref, so measuring must reject; the word is matched as a part of
  // the message.
  await expect(result.current[2].measure()).rejects.toThrow('mounted');
});
