/*
 * Tests how components reach the theme: through withTheme and its fallbacks, through the
 * provider's contexts, and through the functions that resolve colours and lengths. Most cases draw
 * a small component under a provider and read the text it prints. Console and Logger calls are
 * replaced by spies where a case expects notes or errors.
 */
import { render, renderHook } from '@testing-library/react-native';
import { Text } from 'react-native';
import { createTestTheme, testTheme } from '../testTheme.ts';
import { TestProvider } from '../TestProvider.tsx';
import type { ComponentThemes, WithTheme } from '../types.ts';
import { FallbackComponent } from './FallbackComponent.tsx';
import { getThemeColor, getThemeColorToken, getThemeColorWithAlpha } from './getThemeColor.ts';
import { Logger } from './Logger.ts';
import { ThemeProvider } from './ThemeProvider.tsx';
import { useCurrencyLocale, useDateLocale } from './useLocale.ts';
import { useTheme } from './useTheme.ts';
import { useThemeSpacing } from './useThemeSpacing.ts';
import { withDeprecated } from './withDeprecated.ts';
import { withTheme } from './withTheme.tsx';

/**
 * Only textBlock gets a made-up record here; the fallback cases rely on textBlockPrivacy having
 * none.
 */
const theme = createTestTheme({ textBlock: { own: 'record' } as unknown as ComponentThemes['textBlock'] });

/**
 * Prints which keys the injected theme has, the theme's name and whether core still carries the
 * components.
 */
const Probe = ({ theme: given, label }: { theme: WithTheme<'textBlock'>; label: string }) => (
  <Text>{`${label} ${Object.keys(given).join()} ${given.core.themeName} ${'components' in given.core}`}</Text>
);

describe('withTheme', () => {
  it('hands a component its records and the rest of the theme, whatever theme a caller passes', async () => {
    const Themed = withTheme('textBlock')(Probe);
    // This theme must lose to the injected one, or the probe would print the keys of a text.
    const props = { label: 'probe', theme: "a caller's own" };
    const { getByText } = await render(<Themed {...props} />, {
      wrapper: ({ children }) => <TestProvider theme={theme}>{children}</TestProvider>,
    });
    // The final "false" shows that core comes without the components of the whole theme.
    getByText('probe core,textBlock Aurelle false');
    expect(Themed.displayName).toBe('Text Block');
  });

  // Undefined and true draw nothing and warn, false draws nothing silently, and a component is
  // drawn instead without a warning.
  it.each([undefined, true, false, () => <Text>instead</Text>])('falls back to %p without its records', async (fallback) => {
    const warn = jest.spyOn(console, 'warn').mockReturnValue();
    // Logger would write to console.warn as well, so it is replaced to leave only the fallback's
    // own warning in that spy.
    const assertTheme = jest.spyOn(Logger, 'assertTheme').mockReturnValue();
    const Themed = withTheme('textBlockPrivacy', 'textBlock')(
      ({ theme: _theme }: { theme: WithTheme<'textBlockPrivacy' | 'textBlock'> }) => <Text>drawn</Text>,
      fallback,
    );
    const { queryByText } = await render(
      <TestProvider theme={theme}>
        <Themed />
      </TestProvider>,
    );
    // Only the missing record is reported here, although the component asks for two.
    expect(assertTheme.mock.calls).toEqual([[['Text Block Privacy'], 'Aurelle']]);
    expect(warn.mock.calls).toEqual(
      fallback === undefined || fallback === true ? [['Text Block Privacy / Text Block is not supported in Aurelle']] : [],
    );
    expect(queryByText('drawn')).toBeNull();
    expect(queryByText('instead') !== null).toBe(typeof fallback === 'function');
    jest.restoreAllMocks();
  });

  it('says how to set the provider up when there is none', async () => {
    // React reports an error thrown while drawing on the console too; the spy keeps that out of
    // the test output.
    jest.spyOn(console, 'error').mockReturnValue();
    const Themed = withTheme()(() => null);
    await expect(render(<Themed />)).rejects.toThrow(/^\nYour setup is not configured correctly\.\n/);
    expect(Themed.displayName).toBe('');
    jest.restoreAllMocks();
  });
});

it('gives a custom fallback the properties and the warning', async () => {
  const Custom = ({ warningMessage, ...props }: { warningMessage: string }) => <Text>{warningMessage + JSON.stringify(props)}</Text>;
  const { getByText } = await render(<FallbackComponent componentProps={{ a: 1 }} CustomFallback={Custom} warningMessage="missing" />);
  expect(getByText('missing{"a":1}')).toBeTruthy();
});

it("publishes the theme in the user's language, and the same object until that changes", async () => {
  // The currency stays "pt-BR" while language and date change, so the printed text shows that each
  // hook reads its own value.
  const localeOf = (language: string) => ({ default: language, overrides: { currency: 'pt-BR', date: language } });
  // Collects the theme of each render in order, so that identity can be compared across them.
  const seen: unknown[] = [];
  const Reader = () => {
    const published = useTheme();
    seen.push(published);
    return <Text>{[published?.locale.default, useCurrencyLocale(), useDateLocale()].join()}</Text>;
  };
  const draw = (language: string) => (
    <ThemeProvider theme={testTheme} locale={localeOf(language)}>
      <Reader />
    </ThemeProvider>
  );
  const { rerender, getByText } = await render(draw('pt-BR'));
  // draw builds a new locale object each time, so the theme stays the same because the language is
  // equal, not because the props are.
  await rerender(draw('pt-BR'));
  expect(seen[1]).toBe(seen[0]);
  expect(seen[0]).toHaveProperty('palette', testTheme.palette);
  await rerender(draw('en-US'));
  getByText('en-US,pt-BR,en-US');
});

it('has no theme without a provider', async () => {
  expect((await renderHook(() => useTheme())).result.current).toBeUndefined();
});

it('knows lengths by spacing token and by element size', async () => {
  const { result } = await renderHook(() => useThemeSpacing(), { wrapper: TestProvider });
  expect(result.current).toMatchObject({ s4: '8px', sN4: '-8px', xxxSmall: '16px', mini: '12px' });
});

// A token is split at its dot into family and shade, an alias is looked up whole, and a finished
// colour comes back as written.
it.each([
  ['color_02.300', testTheme.palette.global.color_02[300]],
  ['color-neutral-80', testTheme.palette.alias['color-neutral-80']],
  ['transparent', 'transparent'],
  ['#BDC3CD80', '#BDC3CD80'],
] as const)('resolves %s', (color, resolved) => expect(getThemeColor(color, testTheme.palette)).toBe(resolved));

// The type errors are part of the test: if the types began to accept these tokens, the unused
// directives would fail the type check. At run time both texts come back unchanged.
it('takes no token of an unknown family or shade, and draws on when it gets one', () => {
  // @ts-expect-error -- no such family
  expect(getThemeColor('color_99.300', testTheme.palette)).toBe('color_99.300');
  // @ts-expect-error -- no such shade
  expect(getThemeColor('color_02.1', testTheme.palette)).toBe('color_02.1');
});

it("reads a token's family and gives it an opacity", () => {
  expect(getThemeColorToken('color_02.300')).toEqual({ color: 'color_02' });
  // This text has a dot too, but doesn't begin like a token, so it counts as its own family.
  expect(getThemeColorToken('rgba(0, 0, 0, 0.5)')).toEqual({ color: 'rgba(0, 0, 0, 0.5)' });
  // An alpha of 0 is falsy but must still be applied.
  expect(getThemeColorWithAlpha('color_01.50', testTheme.palette, 0)).toBe('rgba(255, 255, 255, 0)');
});

it('marks a component as deprecated for good', () => {
  const deprecated = jest.spyOn(Logger, 'deprecated').mockReturnValue();
  const Chip = () => null;
  const marked = withDeprecated('Chip', Chip);
  // The component itself is marked and returned, not a wrapper around it.
  expect(marked).toBe(Chip);
  expect(marked).toHaveProperty('displayName', 'Deprecated(Chip)');
  // The new name can't be overwritten: assigning displayName again throws.
  expect(() => Object.assign(marked, { displayName: 'Chip' })).toThrow(TypeError);
  expect(deprecated).toHaveBeenCalledWith('Chip', 'This component is deprecated and will be removed in future releases.');
});
