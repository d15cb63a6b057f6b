import { ThemeName } from '@component-factory/base';
import { inAurelle, inTheme } from '@component-factory/components/testing';
import { Solenne } from '@component-factory/theme-solenne';
import { render, renderHook } from '@testing-library/react-native';
import { Text } from 'react-native';
import { createMultiAppHook, createUseStylesheet, useColorPalette, withMultiApp } from './index.ts';

test.each([
  [ThemeName.Aurelle, 'first of Ana'],
  [ThemeName.AurelleDark, 'second of Ana'],
  [ThemeName.Solenne, 'second of Ana'],
])('the theme %s draws the %s', async (themeName, text) => {
  const Greeting = withMultiApp({
    tvq: ({ name }: { name: string }) => <Text>first of {name}</Text>,
    qx: ({ name }: { name: string }) => <Text>second of {name}</Text>,
  });
  const { queryByText } = await render(<Greeting name="Ana" />, { wrapper: inTheme({ ...Solenne, themeName }) });
  expect(queryByText(text)).toBeTruthy();
});

test('a hook of both brands calls only the one of the brand, with all that it was given', async () => {
  const tvq = jest.fn((...parts: number[]) => parts.length);
  const qx = jest.fn((..._parts: number[]) => 0);
  const useVariant = createMultiAppHook({ tvq, qx });
  const { result } = await renderHook(() => useVariant(1, 2, 3), { wrapper: inAurelle });
  expect(result.current).toBe(3);
  expect(tvq).toHaveBeenCalledWith(1, 2, 3);
  expect(qx).not.toHaveBeenCalled();
});

test('styles are built again only for other values', async () => {
  const build = jest.fn((_theme: object, { width, gap }: { width: number; gap: string }) => ({ box: { width, gap } }));
  const useStylesheet = createUseStylesheet(build);
  const { result, rerender } = await renderHook((values: { width: number; gap: string }) => useStylesheet(values), {
    initialProps: { width: 1, gap: 's1' },
    wrapper: inAurelle,
  });
  const first = result.current;
  await rerender({ width: 1, gap: 's1' });
  expect(result.current).toBe(first);
  await rerender({ width: 2, gap: 's1' });
  expect(result.current).toEqual({ box: { width: 2, gap: 's1' } });
  expect(build).toHaveBeenCalledTimes(2);
});

test('a colour is found at its exact text', async () => {
  const { result } = await renderHook(() => useColorPalette(), { wrapper: inAurelle });
  expect(result.current.getPathColorPalette('#FFFFFF')).toBe('color_01[50]');
  expect(result.current.getPathColorPalette('#ffffff')).toBeNull();
});
