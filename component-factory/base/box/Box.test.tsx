import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { pick } from 'es-toolkit';
import { type ComponentProps, createRef } from 'react';
import { Linking, StyleSheet } from 'react-native';
import { css } from '#styles/css.ts';
import { TestProvider } from '#theme/TestProvider.tsx';
import { testTheme } from '#theme/testTheme.ts';
import { Box } from './Box.tsx';
import type { BoxHandle } from './BoxHandle.ts';
import type { BoxProps } from './types.ts';

const draw = (props: BoxProps) => render(<Box testID="box" {...props} />, { wrapper: TestProvider });
const propsOf = () => screen.getByTestId('box').props as ComponentProps<typeof Box> & Record<string, unknown>;
const styleOf = () => StyleSheet.flatten(propsOf().style) as Record<string, unknown>;
const layout = (width: number, height: number) => ({ nativeEvent: { layout: { x: 1, y: 2, width, height } } });

describe('style', () => {
  const { shadow_01 } = testTheme.shadows.tokens;
  it.each<[string, BoxProps, object]>([
    ['a row by default', {}, { flexDirection: 'row' }],
    [
      'native over sx over styles',
      { styles: { width: 1, height: '1px', top: 1 }, sx: { w: 2, h: 2 }, native: { styles: { height: 3 } } },
      { width: 2, height: 3, top: 1 },
    ],
    [
      'elevation only with a shadow',
      { styles: { elevation: 4, shadowColor: 'red', shadowOpacity: 1 } },
      { elevation: undefined, shadowColor: undefined, shadowOpacity: undefined },
    ],
    [
      'a shadow and its elevation',
      { styles: { boxShadow: '0px 1px 2px red', elevation: 4 } },
      { boxShadow: '0px 1px 2px red', elevation: 4 },
    ],
    [
      'the shadow of sx over all others',
      { styles: { boxShadow: '0px 1px 2px red' }, native: { styles: { boxShadow: '0px 1px 2px blue' } }, sx: { shadow: 'shadow_01' } },
      shadow_01,
    ],
    [
      'an outer border',
      { styles: { borderWidth: '2px', width: '40px', height: 40, borderRadius: 8 }, native: { outerBorder: true } },
      { width: 44, height: 44, borderRadius: 10 },
    ],
    [
      'an outer border of relative sizes',
      { styles: { border: '2px solid red', width: 'auto', height: '50%' }, native: { outerBorder: true } },
      { width: 'auto', height: '50%' },
    ],
    [
      'a gradient',
      { styles: { backgroundImage: 'linear-gradient(red, blue)' } },
      { experimental_backgroundImage: 'linear-gradient(red, blue)' },
    ],
    ['a column when it scrolls', { styles: { flexDirection: 'row' }, scroll: {} }, { flexDirection: 'column' }],
    ['a row when it scrolls sideways', { scroll: { direction: 'horizontal' } }, { flexDirection: 'row' }],
    [
      'a fragment',
      {
        styleInterpolation: css`
          padding: 4px;
        `,
        sx: { p: 's7' },
      },
      { padding: 4 },
    ],
    ['its own style on top, with the shadow kept', { sx: { shadow: 'shadow_01', w: 4 }, style: { width: 5 } }, { ...shadow_01, width: 5 }],
  ])('%s', async (_title, props, expected) => {
    await draw(props);
    expect(pick(styleOf(), Object.keys(expected))).toEqual(expected);
  });
});

describe('pressing', () => {
  const handlers = () => ({ onPress: jest.fn(), onLongPress: jest.fn(), onTouchStart: jest.fn(), onTouchEnd: jest.fn() });

  it('calls the press handler with nothing', async () => {
    const props = handlers();
    await draw(props);
    await fireEvent.press(screen.getByTestId('box'), { nativeEvent: {} });
    expect(props.onPress.mock.calls).toEqual([[]]);
  });

  it('does nothing while disabled, and says so', async () => {
    const props = handlers();
    await draw({ ...props, disabled: true });
    await fireEvent.press(screen.getByTestId('box'));
    for (const handler of Object.values(props)) expect(handler).not.toHaveBeenCalled();
    expect(screen.getByTestId('box')).toBeDisabled();
  });

  it.each([
    [undefined, 1],
    [true, 0],
  ])('answers VoiceOver itself, as a touch in its middle may meet what lies over it; disabled: %s', async (disabled, times) => {
    const { onPress } = handlers();
    await draw({ onPress, disabled });
    await act(() => fireEvent(screen.getByTestId('box'), 'accessibilityTap', {}));
    expect(onPress).toHaveBeenCalledTimes(times);
    expect(propsOf().onAccessibilityTap).toBeDefined();
  });

  it('counts both taps of a double tap as one if a busy phone hands them over at once', async () => {
    const { onPress } = handlers();
    await draw({ onPress });
    const tap = propsOf().onClick as (event: object) => void;
    await act(async () => {
      tap({});
      tap({});
    });
    expect(onPress).toHaveBeenCalledTimes(1);
    await fireEvent.press(screen.getByTestId('box'));
    expect(onPress).toHaveBeenCalledTimes(2);
  });

  it('follows a link rather than the press handler', async () => {
    const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue();
    const onPress = jest.fn();
    await draw({ link: 'https://example.com', onPress });
    await fireEvent.press(screen.getByTestId('box'));
    expect(openURL).toHaveBeenCalledWith('https://example.com');
    expect(onPress).not.toHaveBeenCalled();
  });
});

it('reports scrolling as offsets', async () => {
  const [onScroll, onScrollEndDrag] = [jest.fn(), jest.fn()];
  const ref = createRef<BoxHandle>();
  await draw({ ref, scroll: { direction: 'horizontal', onScroll, native: { onScrollEndDrag, bounce: false } } });
  expect(propsOf()).toMatchObject({ horizontal: true, bounces: false, overScrollMode: 'never', keyboardShouldPersistTaps: 'handled' });
  const event = { nativeEvent: { contentOffset: { x: 30, y: 0 }, contentSize: {}, layoutMeasurement: {} } };
  await fireEvent.scroll(screen.getByTestId('box'), event);
  await fireEvent(screen.getByTestId('box'), 'scrollEndDrag', event);
  expect([onScroll.mock.calls, onScrollEndDrag.mock.calls]).toEqual([[[{ x: 30, y: 0 }]], [[{ x: 30, y: 0 }]]]);
  expect(ref.current?.getScrollOffset()).toEqual({ x: 30, y: 0 });
});

describe('handle', () => {
  const mount = async (props: BoxProps = {}) => {
    const ref = createRef<BoxHandle>();
    const drawn = await draw({ ...props, ref });
    if (!ref.current) throw new Error('The box gave no handle.');
    return { ...drawn, ref, handle: ref.current, view: ref.current.getAnimatableRef() as unknown as Record<string, jest.Mock> };
  };

  it('tells each new layout, the latest at once', async () => {
    const onLayoutChanged = jest.fn();
    const { handle } = await mount({ onLayoutChanged });
    const [early, late] = [jest.fn(), jest.fn()];
    handle.listenResize().subscribe(early);
    expect(early).not.toHaveBeenCalled();
    for (const event of [layout(10, 20), layout(10, 20), layout(30, 20)]) await fireEvent(screen.getByTestId('box'), 'layout', event);
    handle.listenResize().subscribe(late);
    expect(early.mock.calls).toEqual([[{ width: 10, height: 20 }], [{ width: 30, height: 20 }]]);
    expect(late.mock.calls).toEqual([[{ width: 30, height: 20 }]]);
    expect(onLayoutChanged).toHaveBeenLastCalledWith({ x: 1, y: 2, width: 30, height: 20 });
  });

  it('measures in the window, again until there is a size', async () => {
    const { handle, view } = await mount();
    const sizes = [0, 0, 50];
    view.measure?.mockImplementation((answer: (...box: number[]) => void) => answer(0, 0, sizes.shift() ?? 50, 40, 1, 2));
    await expect(handle.measureInLayout({ forceNonNullable: true })).resolves.toEqual({
      x: 1,
      y: 2,
      left: 1,
      top: 2,
      width: 50,
      height: 40,
      right: 51,
      bottom: 42,
      scrollX: 0,
      scrollY: 0,
    });
  });

  it("rejects what an unmounted box can't answer", async () => {
    const { handle, ref, unmount, view } = await mount();
    view.measure?.mockImplementation(() => {});
    const answer = handle.measure();
    await Promise.all([expect(answer).rejects.toThrow('removed'), unmount()]);
    expect(ref.current).toBeNull();
    await expect(handle.measure()).rejects.toThrow('not mounted');
    await expect(handle.measureInLayout()).rejects.toThrow('not mounted');
  });

  it('keeps its streams when only the reference changes', async () => {
    const { handle, rerender } = await mount();
    const listener = jest.fn();
    handle.listenLayout().subscribe(listener);
    const other = jest.fn();
    await rerender(<Box testID="box" ref={other} />);
    expect(other).toHaveBeenCalledWith(handle);
    await fireEvent(screen.getByTestId('box'), 'layout', layout(10, 20));
    expect(listener).toHaveBeenCalled();
  });

  it('scrolls only a scrolling box', async () => {
    const { handle } = await mount();
    expect(() => handle.scrollTo({ y: 10 })).not.toThrow();
    await act(() => Promise.resolve());
  });
});
