import { renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Dimensions } from 'react-native';
import { TestProvider } from '#theme/TestProvider.tsx';
import { testTheme } from '#theme/testTheme.ts';
import { css, fragmentStyle } from './css.ts';
import { cssToNativeStyle } from './cssToNativeStyle.ts';
import { keyframes } from './keyframes.ts';
import { cssUnitToNumber, n, template } from './lengths.ts';
import { sxStylesParser } from './sxStylesParser.ts';
import type { Sx, SxRecord, StyleRecord } from './types.ts';
import { useResponsiveProp, useResponsiveSxStyles } from './useResponsive.ts';
import { useSxColors } from './useSxStyles.ts';
import { useTypography } from './useTypography.ts';

const wrapper = ({ children }: { children: ReactNode }) => <TestProvider>{children}</TestProvider>;
const { palette, elementSize, shadows } = testTheme;

const onScreen = (width: number) => jest.spyOn(Dimensions, 'get').mockReturnValue({ width, height: 800, scale: 1, fontScale: 1 });
afterEach(() => jest.restoreAllMocks());

describe('cssToNativeStyle', () => {
  const cases: [StyleRecord, object][] = [
    [
      { width: '40px', height: '50%', marginTop: '-8px' },
      { width: 40, height: '50%', marginTop: -8 },
    ],
    [{ padding: '8px 16px' }, { paddingTop: 8, paddingRight: 16, paddingBottom: 8, paddingLeft: 16 }],
    [{ margin: '0 auto' }, { marginTop: 0, marginRight: 'auto', marginBottom: 0, marginLeft: 'auto' }],
    [{ border: '1px solid rgba(0, 0, 0, 0.2)' }, { borderWidth: 1, borderStyle: 'solid', borderColor: 'rgba(0, 0, 0, 0.2)' }],
    [{ borderBottom: '2px solid red' }, { borderBottomWidth: 2, borderStyle: 'solid', borderBottomColor: 'red' }],
    [{ gap: '4px 8px' }, { rowGap: 4, columnGap: 8 }],
    [
      { fontSize: '1.5rem', fontWeight: '600', fontFamily: "'Open Sans', sans-serif" },
      { fontSize: 24, fontWeight: '600', fontFamily: 'Open Sans' },
    ],
    [
      { position: 'fixed', height: '75vh' },
      { position: 'absolute', height: 600 },
    ],
    [{ cursor: 'pointer', transition: 'all 1s', width: 'fit-content', 'a:visited': { color: 'red' }, opacity: 0 }, { opacity: 0 }],
    [
      { transform: [{ scale: 2 }], zIndex: 3, color: undefined },
      { transform: [{ scale: 2 }], zIndex: 3 },
    ],
  ];
  it.each(cases)('%j', (styles, native) => {
    onScreen(400);
    expect(cssToNativeStyle(styles)).toEqual(native);
  });

  it('measures the screen anew each time', () => {
    const leftOn = (width: number) => {
      onScreen(width);
      return cssToNativeStyle({ padding: '0 5vw' }).paddingLeft;
    };
    expect([leftOn(400), leftOn(800)]).toEqual([20, 40]);
  });

  it('lets a later short entry replace earlier single sides', () => {
    expect(cssToNativeStyle({ paddingTop: 8, padding: 4 })).toEqual({ padding: 4 });
    expect(cssToNativeStyle({ padding: 4, paddingTop: 8 })).toEqual({ padding: 4, paddingTop: 8 });
  });
});

test('what is neither a length nor a token of the theme is a type error, for it draws nothing', () => {
  // @ts-expect-error -- no length
  expect(cssToNativeStyle({ padding: 's4' }).padding).not.toEqual(expect.any(Number));
  // @ts-expect-error -- no token
  expect(sxStylesParser(testTheme, { opacity: '021' }).opacity).not.toBe(0.21);
});

describe('sxStylesParser', () => {
  const cases: [SxRecord, object][] = [
    [
      { size: 'medium', maxWidth: '50%' },
      { width: 40, height: 40, maxWidth: '50%' },
    ],
    [
      { ph: 's4', mt: 'sN4', gap: 'mini', mb: 'auto' },
      { paddingHorizontal: 8, marginTop: -8, gap: 12, marginBottom: 'auto' },
    ],
    [
      { br: 'micro', btlr: 'full' },
      { borderRadius: 8, borderTopLeftRadius: 9999 },
    ],
    [
      { bg: 'color_02.400', color: 'color-neutral-80', borderColor: '#E9EAF2' },
      { backgroundColor: palette.global.color_02[400], color: palette.alias['color-neutral-80'], borderColor: '#E9EAF2' },
    ],
    [{ bg: (withAlpha) => withAlpha('color_01.50', 0.5) }, { backgroundColor: 'rgba(255, 255, 255, 0.5)' }],
    [{ maxWidth: (sizeOf) => 300 - sizeOf('small').container }, { maxWidth: 300 - elementSize.small.container }],
    [{ shadow: 'shadow_05' }, shadows.tokens.shadow_05],
    [{ opacity: '020', w: undefined }, { opacity: 0.2 }],
  ];
  it.each(cases)('%j', (sx, native) => expect(sxStylesParser(testTheme, sx)).toEqual(native));

  it('gives equal records the same object', () => {
    expect(sxStylesParser(testTheme, { p: 's4', w: 4 })).toBe(sxStylesParser(testTheme, { p: 's4', w: 4 }));
    expect(sxStylesParser(testTheme, { fontWeight: '600' })).not.toBe(sxStylesParser(testTheme, { fontWeight: 600 }));
  });
});

describe('responsive values', () => {
  const sx: Sx = { type: 'responsive', '@base': { p: 's4', mt: 4 }, '@tablet': { ph: 's6' }, '@desktop': { mt: 8 } };
  it.each([
    [400, { padding: 8, marginTop: 4 }],
    [800, { padding: 8, marginTop: 4, paddingHorizontal: 16 }],
    [1400, { padding: 8, marginTop: 8, paddingHorizontal: 16 }],
  ])('resolves styles on a screen %i wide', async (width, native) => {
    onScreen(width);
    const { result } = await renderHook(() => useResponsiveSxStyles(sx), { wrapper });
    expect(result.current).toEqual(native);
    expect(sxStylesParser(testTheme, sx)).toEqual(native);
  });

  it('splits one record into properties and styles', async () => {
    const value: Sx = { type: 'responsive', '@base': { size: 'medium', bg: 'red' }, '@mobile': { size: 'small' } };
    const properties = await renderHook(() => useResponsiveProp(value, { pick: ['size'] }), { wrapper });
    expect(properties.result.current).toEqual({ size: 'small' });
    const styles = await renderHook(() => useResponsiveSxStyles(value, { omit: ['size'] }), { wrapper });
    expect(styles.result.current).toEqual({ backgroundColor: 'red' });
  });

  it('takes a record of another type as it is', async () => {
    const value = { type: 'other', '@base': { size: 1 } };
    const { result } = await renderHook(() => useResponsiveProp(value), { wrapper });
    expect(result.current).toEqual(value);
  });
});

it('resolves lists of colours', async () => {
  const colors = [
    'color_01.400',
    'rgba(1, 2, 3, 0.5)',
    '#ABCDEF',
    undefined,
    (withAlpha: (token: string, alpha: number) => string) => withAlpha('#000000', 0.1),
  ];
  const { result } = await renderHook(() => useSxColors(colors), { wrapper });
  expect(result.current).toEqual([palette.global.color_01[400], 'rgba(1, 2, 3, 0.5)', '#ABCDEF', undefined, 'rgba(0, 0, 0, 0.1)']);
});

it('writes text styles: the size decides the line height, the face carries the weight', async () => {
  const settings = {
    appearance: 'body-100-01',
    fontSize: 'size300',
    fontWeight: 'strong',
    lineHeight: 'distant',
    color: 'color_01.400',
  } as const;
  const { result } = await renderHook(() => useTypography(settings), { wrapper });
  expect(result.current).toMatchObject({ fontFamily: 'Test-700', fontSize: 20, lineHeight: 30, color: palette.global.color_01[400] });
});

it('reads style templates in their order', () => {
  const fragment = css<{ wide?: boolean }>`
    /* a note; with a colon: */
    padding: 4px 8px;
    ${({ wide }) => wide && { width: '200px' }}
    &:hover {
      color: red;
    }
    color: ${({ theme }) => theme.palette.global.color_01[400]};
    ${css`
      padding-left: ${2}px;
    `}
  `;
  const narrow = { paddingTop: 4, paddingRight: 8, paddingBottom: 4, paddingLeft: 2, color: palette.global.color_01[400] };
  expect(fragmentStyle(fragment, { theme: testTheme })).toEqual(narrow);
  expect(fragmentStyle(fragment, { theme: testTheme, wide: true })).toEqual({ ...narrow, width: 200 });
});

it('reads keyframes', () => {
  expect(keyframes`from { opacity: 0; } 50%, to { width: ${20}px; opacity: 1; }`).toEqual({
    from: { opacity: 0 },
    '50%, to': { width: 20, opacity: 1 },
  });
});

it('reads lengths', () => {
  expect([n('32px'), n('16'), n(8), n(undefined), n('auto', 4)]).toEqual([32, 16, 8, 0, 4]);
  expect([cssUnitToNumber('12px'), cssUnitToNumber()]).toEqual([12, undefined]);
  expect(template`a ${undefined}b${false} ${'c'}`).toBe('a b c');
});
