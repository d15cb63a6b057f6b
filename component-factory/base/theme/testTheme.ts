/*
 * Assembles a complete theme with simple, fixed values, so that components can be tested without a
 * real brand. Palette and typography go into `createTokens`, alias colours, shadows and animations
 * into `createAliasLayer`, and `createTheme` joins both with the component records that a test
 * supplies. Large tables whose values do not matter are filled by `always`, which answers each
 * text key with the same value. The parts are built once when the module loads and are shared by
 * all themes made here, so a test must not change them.
 */
import { createAliasLayer, createTheme, createTokens } from './builders.ts';
import { paletteGenerator } from './blocks/colors.ts';
import {
  type ColorPalette,
  type ElementSizeKey,
  type FontWeightKey,
  type ShadowModel,
  type ShadowModelName,
  type TypographyAppearance,
  type TypographySizeKey,
  ElementSizeKeys,
} from './tokens.ts';
import type { AnimationSource, AppearanceEntry, ComponentThemes, DesignSystemTheme, LottieAnimations, TypographyTheme } from './types.ts';

/** Gives every key of a table the same value. */
const always = <T extends object>(value: T[keyof T]): T =>
  new Proxy({} as T, { get: (_, key) => (typeof key === 'string' ? value : undefined) });

const shadesOf = paletteGenerator({
  50: '0',
  60: '10',
  70: '20',
  80: '40',
  90: '80',
  100: '100',
  200: '300',
  300: '500',
  400: '800',
  500: '1000',
});
const BASES = ['#808A99', '#0050C8', '#C83200', '#008C46', '#DC9600', '#8200B4', '#00A0A0', '#B40050'];
/**
 * Sixteen families are drawn from eight base colours in turn, so `color_01` and `color_09` have
 * equal shades. The remainder keeps the index inside the list, which means the fallback is there
 * for the type check and is not reached.
 */
const palette = Object.fromEntries(
  Array.from({ length: 16 }, (_, i) => [`color_${String(i + 1).padStart(2, '0')}`, shadesOf(BASES[i % BASES.length] ?? '')]),
) as ColorPalette;

const weights: Record<FontWeightKey, number> = {
  extraSlim: 300,
  slim: 400,
  default: 500,
  base: 500,
  semiStrong: 600,
  strong: 700,
  extraStrong: 800,
  heavy: 900,
};
/**
 * Face names come from the weight's number, so `default` and `base`, both 500, share `Test-500`.
 */
const faces = Object.fromEntries(Object.entries(weights).map(([key, weight]) => [key, `Test-${weight}`])) as Record<FontWeightKey, string>;

/**
 * `sizes` holds values for three keys only; `Object.assign` onto a cast object lets the type pass.
 * A component under test that reads another size gets undefined.
 */
const typography: TypographyTheme = {
  fontsFamily: {
    fontFamily01: {
      name: 'Test',
      fontSizeBase: 16,
      lineHeightBase: 1.3,
      fontFamilyWithWeight: faces,
      fontWeightMap: weights,
      native: { fontWeightDictionary: { normal: faces, italic: faces } },
      web: { genericFamily: 'sans-serif', fontFaceSource: {}, fontWeightDictionary: weights },
      composableTypographyContainerOffset: 0,
    },
  },
  sizes: Object.assign({} as Record<TypographySizeKey, `${number}px`>, { size80: '14px', size100: '16px', size300: '20px' }),
  lineHeightNames: { superTight: 1, tight: 1.15, mediumTight: 1.2, base: 1.3, default: 1.3, distant: 1.5, superDistant: 2 },
  textCase: { default: 'none', none: 'none', lower: 'lowercase', upper: 'uppercase', capitalize: 'capitalize' },
  colors: always(palette.color_01[400]),
  colorTokens: always(palette.color_01[400]),
  appearances: always<Record<TypographyAppearance, AppearanceEntry>>({
    fontFamily: 'fontFamily01',
    fontWeight: 'base',
    fontSize: 16,
    lineHeight: 1.5,
  }),
};

/**
 * Each element size receives the same measures, so a test cannot tell two sizes apart by them. The
 * table is a real object with its keys, which can be listed, unlike one made by `always`.
 */
const tokens = createTokens({
  palette,
  typography,
  categories: {},
  transition: always({ transitionDuration: '200ms', transitionTimingFunction: 'ease' }),
  fontSizeRatio: 1.5,
  sizes: Object.fromEntries(ElementSizeKeys.map((key) => [key, { content: 24, borderRadius: 8, borderWidth: 1 }])) as Record<
    ElementSizeKey,
    { content: number; borderRadius: number; borderWidth: number }
  >,
});

/**
 * Thirty frames at 30 a second make one second of animation, and without layers nothing is
 * painted.
 */
const animation: AnimationSource = { v: '5.5.0', fr: 30, ip: 0, op: 30, w: 24, h: 24, assets: [], layers: [] };
/**
 * A table from `always` has no keys of its own: `each.checked` answers, but `Object.keys(each)` is
 * empty and spreading it copies nothing.
 */
const each = always<Record<'checked' | 'unchecked', AnimationSource>>(animation);
const lottieAnimations: LottieAnimations = {
  loader: always(animation),
  emptyState: animation,
  button: always(animation),
  checkbox: { light: each, dark: each },
  radioButton: { light: each, dark: each },
};
/**
 * Lacks the colour on purpose of the type: `shadowModels` adds it to make a full `ShadowModel`.
 */
const MODEL = { blurRadius: 8, offsetX: 0, offsetY: 2, opacity: 0.2, elevation: 4 };

const layer = createAliasLayer(
  {
    aliasColors: {
      'color-focus-on-default': '#0050C8',
      'color-focus-on-inverse': '#FFFFFF',
      'color-neutral-80': '#CCD0D6',
      'color-neutral-200': '#666E7A',
      'color-brand-200': '#0040A0',
    },
    shadowColors: { color_01: '#000000', color_02: '#0050C8' },
    // Gives `model_01` to `model_08` the same measures and the first shadow colour.
    shadowModels: ({ color_01: color }) =>
      Object.fromEntries([1, 2, 3, 4, 5, 6, 7, 8].map((n) => [`model_0${n}`, { ...MODEL, color }])) as Record<ShadowModelName, ShadowModel>,
    gradients: always([{ value: '#0050C8' }, { value: '#008C46' }]),
    lottieAnimations,
  },
  () => ({}),
);

/** A whole theme for tests, with the records that the tested components read. */
export const createTestTheme = (components: Partial<ComponentThemes> = {}): DesignSystemTheme =>
  createTheme({
    name: 'Aurelle',
    tokens,
    layer,
    components: components as ComponentThemes,
    defaultProps: {
      typography: { appearance: 'body-100-01', colorToken: 'primary-light', colorVariant: always({ colorToken: 'primary-light' }) },
      composedElement: { mode: 'inner', size: 'medium' },
      avatar: { size: 'medium' },
      colorPalette: always({ backgroundColor: '#FFFFFF', colorToken: 'primary-light' }),
    },
    fontsUrl: '',
    // Does nothing, so a test can call it without loading a font.
    dynamicImportFont: () => {},
  });

/**
 * The shared theme for tests that need no component records. A component that reads its own record
 * needs `createTestTheme` with that record passed in, since the cast there hides a missing one
 * from the compiler.
 */
export const testTheme = createTestTheme();
