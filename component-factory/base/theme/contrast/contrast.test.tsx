/*
 * Checks the contrast measure, the shade search and the composition hook against the test theme.
 * The raw ratio is tested as a plain function, while the two hooks are rendered, because they read
 * the theme from context. Expected colours are looked up in the test theme's palette instead of
 * being written out, which works as long as `TestProvider` serves that same theme.
 */
import { renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { TestProvider } from '../TestProvider.tsx';
import { testTheme } from '../testTheme.ts';
import type { ColorValue } from '../tokens.ts';
import { contrastRatio } from './contrastRatio.ts';
import { type UIComposition, UIComposerContext } from './UIComposerContext.ts';
import { type ContrastOptions, contrastRatioMap, useContrastRatio } from './useContrastRatio.ts';
import { useUIComposer } from './useUIComposer.ts';

const { global } = testTheme.palette;
/**
 * The hook returns a function, so the rendered result is called at once with the pair; the ratio
 * is worked out in that call, not during the render.
 */
const check = async (options: ContrastOptions, foreground: ColorValue, background: ColorValue) =>
  (await renderHook(() => useContrastRatio(options), { wrapper: TestProvider })).result.current(foreground, background);

// Grey 119 of 255 is about 0.184 in linear light, so on white the ratio is 1.05 / 0.234, about
// 4.48. The last row is a fully clear black: the white behind it shows through, both sides are
// equal and the ratio is 1.
it.each([
  ['#000000', '#FFFFFF', 21],
  ['#777777', '#FFFFFF', 4.48],
  ['#FF0000', '#FF0000', 1],
  ['rgba(0, 0, 0, 0)', '#FFFFFF', 1],
])('measures %s on %s', (foreground, background, ratio) => expect(contrastRatio(foreground, background)).toBeCloseTo(ratio, 2));

it('checks nothing unless enabled, and nothing that is no colour', async () => {
  const nothing = { ratio: null, score: null, adjustments: { foreground: null, background: null } };
  // The two colours are the same and would measure 1, so a null ratio shows that no check took
  // place.
  expect(await check({}, 'color_01.50', 'color_01.50')).toMatchObject(nothing);
  expect(await check({ enabled: true }, 'transparent', 'color_01.50')).toMatchObject(nothing);
});

it('leaves colours that read well', async () => {
  const { score, adjustments } = await check({ enabled: true }, 'color_01.500', 'color_01.50');
  expect({ score, adjustments }).toEqual({ score: 'perfect', adjustments: { foreground: null, background: null } });
});

// The expected family tells which hue was searched: color_01 by default, the changed side's own
// with 'specified'. The starting pair has to read below 4.5, otherwise no replacement is named and
// the row fails.
it.each<[ContrastOptions, 'foreground' | 'background', RegExp]>([
  [{}, 'foreground', /^color_01\./],
  [{ scaleBaseBias: 'specified' }, 'foreground', /^color_02\./],
  [{ adjustmentBias: 'background' }, 'background', /^color_01\./],
  [{ adjustmentBias: 'background', scaleBaseBias: 'specified' }, 'background', /^color_03\./],
])('finds a shade that reads well with %j', async (options, side, family) => {
  const { adjustments } = await check({ enabled: true, ...options }, 'color_02.100', 'color_03.100');
  const replacement = adjustments[side] ?? '';
  expect(replacement).toMatch(family);
  const [name, shade] = replacement.split('.') as ['color_01', '50'];
  const fixed = side === 'foreground' ? global.color_03[100] : global.color_02[100];
  // Measured anew, because the search can also end with the nearest shade below the minimum; the
  // right family alone would not prove 4.5.
  expect(contrastRatio(global[name][shade], fixed)).toBeGreaterThanOrEqual(contrastRatioMap.super);
});

describe('useUIComposer', () => {
  // Leaving the composition out passes undefined, the context's own default, and so stands for
  // rendering outside of a container.
  const compose = async (composition?: UIComposition) => {
    const wrapper = ({ children }: { children: ReactNode }) => (
      <TestProvider>
        <UIComposerContext value={composition}>{children}</UIComposerContext>
      </TestProvider>
    );
    return (await renderHook(() => useUIComposer({ consumer: 'Icon' }), { wrapper })).result.current;
  };

  it('gives nothing outside of a composition', async () => expect(await compose()).toBeNull());

  // Only the listed fields are compared. The second row shows an undefined `borderWidth` leaving
  // the size's 1 in place while `content` 30 is taken over; the sixth shows `typographySize`
  // winning over `fontSize` 9.
  it.each<[UIComposition, object]>([
    [{}, { container: 40, status: 'default', autoContrast: true, dynamicForegroundColor: global.color_01[100] }],
    [
      { size: 'large', content: 30, borderWidth: undefined },
      { container: 48, content: 30, borderWidth: 1 },
    ],
    [{ foreground: 'color_02.300', status: 'pressed' }, { dynamicForegroundColor: global.color_02[300] }],
    [
      { foreground: 'color_02.50', background: 'color_03' },
      { dynamicForegroundColor: global.color_02[50], background: 'color_03' },
    ],
    [{ dynamicForegroundColor: 'red', background: 'color_03' }, { dynamicForegroundColor: 'red' }],
    [{ typographySize: 'size300', fontSize: 9 }, { fontSize: 20 }],
    [{ typographySize: 'size1400' }, { fontSize: 16 }],
    [{ fontSize: 9 }, { fontSize: 9 }],
  ])('turns %j into metrics and a colour', async (composition, expected) => expect(await compose(composition)).toMatchObject(expected));
});
