/*
 * Checks what reaches the design system's toast when a page calls our `show`. Each row is drawn
 * under one brand's theme, and the toast is then read back through the design system's own hook.
 * The rows cover both what a brand forces on a toast and what it leaves to the caller.
 */
import { type DesignSystemTheme, ThemeProvider } from '@component-factory/base';
import { type ToastProps, ToastProvider, useToast as useDesignSystemToast } from '@component-factory/components';
import { Aurelle } from '@component-factory/theme-aurelle';
import { Solenne } from '@component-factory/theme-solenne';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Dimensions } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { useToast } from './useToast.ts';

const LOCALE = { default: 'pt-BR', overrides: { currency: 'pt-BR', date: 'pt-BR' } };
const within = (theme: DesignSystemTheme) => ({
  wrapper: ({ children }: { children?: ReactNode }) => (
    <ThemeProvider theme={theme} locale={LOCALE}>
      <GestureHandlerRootView>
        <ToastProvider>{children}</ToastProvider>
      </GestureHandlerRootView>
    </ThemeProvider>
  ),
});
const WIDTH = Dimensions.get('window').width;

// A row holds its name, the theme, the props given and the props expected. In the first, the
// radius of 8 gives way to 90 and the width is filled in; in the third, 'A' moves into the
// description and 'B' is dropped.
test.each<[string, DesignSystemTheme, ToastProps, ToastProps]>([
  [
    'first brand: round',
    Aurelle,
    { title: 'A', containerStyles: { borderRadius: 8 } },
    { title: 'A', containerStyles: { maxWidth: WIDTH - 32, borderRadius: 90 } },
  ],
  [
    'first brand: as narrow as asked',
    Aurelle,
    { containerStyles: { maxWidth: 200 } },
    { containerStyles: { maxWidth: 200, borderRadius: 90 } },
  ],
  [
    'second brand: the title alone',
    Solenne,
    { title: 'A', description: 'B' },
    { description: 'A', containerStyles: { borderRadius: 8, padding: '8px' } },
  ],
  [
    'second brand: a description',
    Solenne,
    { description: 'B' },
    { description: 'B', containerStyles: { borderRadius: 8, padding: '8px' } },
  ],
])('%s', async (_, theme, given, shown) => {
  // Both hooks run in one component, under the same `ToastProvider`, so `shared` sees what `own`
  // has shown.
  const { result } = await renderHook(() => ({ own: useToast(), shared: useDesignSystemToast() }), within(theme));
  await act(() => result.current.own.show(given));
  // The comparison covers the whole object, so a `title` left over for the second brand would fail
  // it.
  expect(result.current.shared.toast).toEqual({ visibility: 'visible', props: shown });
});
