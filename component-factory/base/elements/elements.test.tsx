/*
 * Renders the base elements under the test theme and checks the resulting platform properties:
 * which style wins, what layout and press events report, and how colours and sizes pass from a
 * composed element to its background and text. Most tests find an element, flatten its style and
 * compare a few entries. Where a background is animated, the values are read after the timers have
 * been moved on.
 */
import { act, fireEvent, render } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { onLayoutSymbol } from '#platform/layout.ts';
import { UIComposerContext } from '#theme/contrast/index.ts';
import { TestProvider } from '#theme/TestProvider.tsx';
import { testTheme } from '#theme/testTheme.ts';
import { Background } from './Background.tsx';
import { BlurView } from './BlurView.tsx';
import { Text } from './createText.tsx';
import { View, type ViewElement } from './View.tsx';

const wrapper = TestProvider;
type Drawn = { props: Record<string, unknown> };
/**
 * A style may be a nested list; flattening lets the last entry win, as on the screen.
 */
const styleOf = ({ props }: Drawn): Record<string, unknown> => ({ ...StyleSheet.flatten(props.style as object) });
/**
 * The edges expected below follow from it: bottom is 20 + 50 = 70 and right is 10 + 100 = 110.
 */
const layout = { nativeEvent: { layout: { x: 10, y: 20, width: 100, height: 50 } } };

test('the later ways to style a view win', async () => {
  // Each way sets one property fewer than the one before, so each property shows the last way that
  // set it: height is set to 1 and then 2, while right goes through all five.
  const order = [
    { styles: { width: 1, height: 1, top: 1, left: 1, right: 1 } },
    { sx: { height: 2, top: 2, left: 2, right: 2 } },
    { inlineStyles: { top: 3, left: 3, right: 3 } },
    { native: { styles: { left: 4, right: 4 } } },
    { style: { right: 5 } },
  ];
  const { getByTestId } = await render(<View testID="view" {...(Object.assign({}, ...order) as ComponentProps<typeof View>)} />, {
    wrapper,
  });
  expect(styleOf(getByTestId('view'))).toMatchObject({ flexDirection: 'row', width: 1, height: 2, top: 3, left: 4, right: 5 });
});

test('a view reports its layout, and nothing when it goes', async () => {
  const [onLayout, listener] = [jest.fn(), jest.fn()];
  // A ref can carry a listener of its own under the symbol, and it has to hear the same as
  // onLayout.
  const ref = Object.assign({ current: null as ViewElement | null }, { [onLayoutSymbol]: listener });
  const { getByTestId, unmount } = await render(<View testID="view" ref={ref} onLayout={onLayout} />, { wrapper });
  await fireEvent(getByTestId('view'), 'layout', layout);
  await unmount();
  for (const report of [onLayout, listener]) {
    expect(report.mock.calls).toEqual([
      [expect.objectContaining({ top: 20, bottom: 70, right: 110, offsetWidth: 100, offsetHeight: 50, scrollY: 0 })],
      [undefined],
    ]);
  }
});

test('a press starts and ends once, however many events tell of it', async () => {
  const events: string[] = [];
  const { getByTestId } = await render(
    <View
      testID="view"
      onPressStart={() => events.push('start')}
      onPressEnd={() => events.push('end')}
      onTouchStart={() => events.push('touch')}
    />,
    { wrapper },
  );
  const view = getByTestId('view');
  // The first touch is told of twice, by pointer and touch events, yet counts as one start and one
  // end. The second is cancelled, which has to end the press too. The view's own onTouchStart is
  // expected to stay silent.
  for (const name of ['pointerDown', 'touchStart', 'pointerUp', 'touchEnd', 'touchStart', 'touchCancel']) await fireEvent(view, name, {});
  expect(events).toEqual(['start', 'end', 'start', 'end']);
});

test('a press hands over the platform event', async () => {
  const onPress = jest.fn();
  const { getByRole } = await render(<View onPress={onPress} />, { wrapper });
  // Found by its role, which the view takes on because it has an onPress.
  await fireEvent.press(getByRole('button'));
  expect(onPress).toHaveBeenCalledWith({ native: expect.objectContaining({ nativeEvent: expect.anything() }) });
});

const colors = testTheme.palette.global.color_02;

test('a background runs to the pressed colour and gives its content one that reads on it', async () => {
  // The spring needs time to pass, so the clock is moved by hand.
  jest.useFakeTimers();
  const draw = (status: 'default' | 'hover' | 'pressed' | 'disabled', form = {}) => (
    <UIComposerContext value={{ status, background: 'color_02', size: 'large', container: 48, radius: 'full', foreground: 'color_02.100' }}>
      <Background {...form} sx={{ mt: 3 }}>
        <Text testID="text">a</Text>
      </Background>
    </UIComposerContext>
  );
  const { getByTestId, rerender } = await render(draw('default'), { wrapper });
  // The animated colour isn't in the plain style, so the animated values are laid over it.
  const look = () => {
    const box = getByTestId('text').parent as Drawn;
    return { ...styleOf(box), ...(box.props.jestAnimatedStyle as { value: Record<string, unknown> }).value };
  };
  expect(look()).toMatchObject({ height: 48, minWidth: 48, borderRadius: 48, marginTop: 3 });
  expect(styleOf(getByTestId('text')).color).not.toBe(colors[100]);
  const seen = [look().backgroundColor];
  for (const status of ['hover', 'pressed', 'disabled'] as const) {
    await rerender(draw(status));
    // Long enough for the spring to settle; read earlier, the colour would be one on the way.
    await act(() => jest.advanceTimersByTimeAsync(2000));
    seen.push(look().backgroundColor);
  }
  // Four colours are seen but three differ: hover lies between the other two, and disabled is
  // painted as pressed.
  expect(new Set(seen).size).toBe(3);
  expect(seen[3]).toBe(seen[2]);
  await rerender(draw('default', { outline: true }));
  expect(look()).toMatchObject({ borderWidth: testTheme.elementSize.large.borderWidth, borderStyle: 'solid' });
  // The filled view came first, so this also shows that its colour doesn't stay behind after the
  // change of form.
  expect(look().backgroundColor).toBeUndefined();
  // With an outline the content takes the look's colour itself, which it did not when the area was
  // filled.
  expect(styleOf(getByTestId('text')).color).toBe(colors[100]);
  jest.useRealTimers();
});

// Amounts are multiplied by 1.2 here and rounded: 10 gives 12, and 3 gives 3.6 and so 4. Without a
// type the blur is dark, but the tint keeps the 0.9 of the other types.
test.each([
  [{}, 12, 'dark', 0.9],
  [{ amount: 3, type: 'dark' as const }, 4, 'dark', 0.8],
  [{ type: 'light' as const }, 12, 'light', 0.9],
])('a blur with %j', async (props, blurAmount, blurType, opacity) => {
  const { getByTestId } = await render(<BlurView testID="blur" sx={{ bg: 'color_02.100', w: 10 }} {...props} />, { wrapper });
  // The order of the children is the order of the layers, with the blur at the bottom.
  const [blur, tint] = getByTestId('blur').children as never as Parameters<typeof styleOf>[0][];
  expect(JSON.stringify(blur?.props)).toContain(`"blurAmount":${blurAmount}`);
  expect(blur?.props).toMatchObject({ blurType });
  expect(styleOf(tint as never)).toMatchObject({ opacity, backgroundColor: colors[100] });
});

// Every row asks for color_02.300, which holds only outside a composer. A font size of the text's
// own survives inside; with neither that nor a composer size, the typography's 16 remains.
test.each([
  ['outside', undefined, {}, { fontSize: 14, color: colors[300] }],
  [
    'inside',
    { size: 'large', background: 'color_01', dynamicForegroundColor: 'red' },
    {},
    { fontSize: testTheme.elementSize.large.fontSize, color: 'red' },
  ],
  [
    'inside with its own size',
    { size: 'large', background: 'color_01', dynamicForegroundColor: 'red' },
    { fontSize: 31 },
    { fontSize: 31, color: 'red' },
  ],
  ['inside without a size', { background: 'color_01', dynamicForegroundColor: 'red' }, {}, { fontSize: 16, color: 'red' }],
] as const)('a text %s of a composed element', async (_, composition, props, expected) => {
  const { getByText } = await render(
    <UIComposerContext value={composition}>
      <Text color="color_02.300" fontSize={composition ? undefined : 14} {...props}>
        a
      </Text>
    </UIComposerContext>,
    { wrapper },
  );
  expect(styleOf(getByText('a'))).toMatchObject(expected);
});
