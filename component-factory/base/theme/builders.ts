/*
 * Assembles a brand's themes in steps. createTokens derives what the light and the dark look
 * share, createAliasLayer adds what differs and hands the composed shadows to the components'
 * records, and createTheme joins both into one object. componentsOf and createDefaultProps prepare
 * further parts of a theme, and override makes a changed copy of a record. The looks share the
 * tokens by reference, so changing a table in place would reach both.
 */
import { lowerFirst, mapKeys, mapValues } from 'es-toolkit';
import type { IconComponent } from '../icon/types.ts';
import {
  BorderRadiusKeys,
  borderRadiusHelperFactory,
  composeShadow,
  ElementSizeObject,
  elementInteractionFactory,
  generateBorderRadiusTheme,
  generateElementSizeTheme,
  GradientAnglesOptions,
  GradientMixin,
  colorWithAlpha,
  MediaBreakpoints,
  OpacityTheme,
  pxToRem,
  pxToRemWithUnits,
  ShadowMixin,
  SizeScaleBase,
  spacingHelperFactory,
  TransitionMixin,
  TypographyMixin,
} from './blocks/index.ts';
import type { ComponentThemes } from './records/index.ts';
import type {
  AliasColors,
  ColorPalette,
  PlainColor,
  ElementSizeEntry,
  ElementSizeKey,
  InteractionStatus,
  PxText,
  ShadowModel,
  ShadowModelName,
  ShadowName,
  SpacingStep,
  SpacingToken,
  TypographyAppearance,
} from './tokens.ts';
import type {
  CategoryLook,
  DesignSystemTheme,
  ElementInteraction,
  GradientTheme,
  LottieAnimations,
  ShadowTheme,
  ThemeName,
  TypographyTheme,
} from './types.ts';

/** The glyphs that a record draws: an argument, because the icon sets stand above this package. */
export type Glyphs<K extends string> = Readonly<Record<K, IconComponent>>;

/** What one brand says about itself; everything else of its tokens follows. */
export type BrandValues = {
  /**
   * Its keys also decide which base colours count as families, whose shades change with an
   * element's state.
   */
  palette: ColorPalette;
  typography: TypographyTheme;
  categories: Readonly<Record<string, CategoryLook>>;
  transition: DesignSystemTheme['transition'];
  /**
   * A larger ratio makes smaller text, since the content's length is divided by it.
   */
  fontSizeRatio: number;
  /**
   * The container is left out because it comes from the common scale.
   */
  sizes: Readonly<Record<ElementSizeKey, Pick<ElementSizeEntry, 'content' | 'borderRadius' | 'borderWidth'>>>;
};

/**
 * The steps are not even, s5 is 12 and s6 is 16, so a length cannot be reckoned from the step's
 * number.
 */
const SpacingNumericTheme: Readonly<Record<SpacingStep, number>> = {
  s0: 0,
  s1: 2,
  s2: 4,
  s3: 6,
  s4: 8,
  s5: 12,
  s6: 16,
  s7: 24,
  s8: 32,
  s9: 48,
  s10: 56,
  s11: 64,
  s12: 72,
  s13: 80,
};
/**
 * Each step gives two tokens: s4 is 8px and sN4 is -8px. Zero gets no minus sign, so sN0 is 0px as
 * well.
 */
const SpacingTheme = Object.fromEntries(
  Object.entries(SpacingNumericTheme).flatMap(([step, px]) => [
    [step, `${px}px`],
    [step.replace('s', 'sN'), `${px === 0 ? '' : '-'}${px}px`],
  ]),
) as Record<SpacingToken, PxText>;

/**
 * Spreads four values over eight states. Pressed and selected share the third; a selected element
 * goes back to the second on hover and returns to the third when pressed.
 */
const intensities = <T extends number>(first: T, second: T, third: T, fourth: T): Record<InteractionStatus, T> => ({
  default: first,
  hover: second,
  pressed: third,
  selected: third,
  selectedHover: second,
  selectedPressed: third,
  disabled: first,
  focused: fourth,
});

/**
 * The resolvers read the Index tables, which count steps from shade 100. The tables beside them
 * name the shades those steps lead to, 2 being 300, so each pair has to change together.
 */
const interactionTables = {
  backgroundBaseIntensities: intensities(100, 200, 300, 400),
  backgroundBaseIntensitiesIndex: intensities(0, 1, 2, 3),
  foregroundBaseIntensities: intensities(100, 200, 300, 400),
  foregroundBaseIntensitiesIndex: intensities(0, 1, 2, 3),
};

/** Runs once for each brand. */
export const createTokens = ({ palette, typography, categories, transition, fontSizeRatio, sizes }: BrandValues) => {
  // Radii take their lengths from the element sizes, so micro is 8 in both.
  const borderRadius = generateBorderRadiusTheme(ElementSizeObject, BorderRadiusKeys);
  // With a minimum of 44, small, which is 32 long, gets a touch target of 6 on each side.
  const elementSize = generateElementSizeTheme({ scale: SizeScaleBase, fontSizeRatio, minTouchTarget: 44, specificDefinition: sizes });
  const fontSizeBase = typography.fontsFamily.fontFamily01.fontSizeBase;
  return {
    palette,
    typography,
    categories,
    transition,
    borderRadius,
    elementSize,
    spacing: SpacingTheme,
    spacingNumeric: SpacingNumericTheme,
    /** One to four spacing tokens as a padding or margin. */
    space: spacingHelperFactory(SpacingTheme),
    /** Four radius keys or "0", clockwise from the top left. */
    border: borderRadiusHelperFactory(borderRadius),
    mixins: {
      shadowMixin: ShadowMixin,
      gradientMixin: GradientMixin,
      transitionMixin: TransitionMixin,
      // The brand's typography is put in last, so callers give just the appearance and, if they
      // like, a weight.
      typographyMixin: (options: Omit<Parameters<typeof TypographyMixin>[0], 'typographyTheme'>) =>
        TypographyMixin({ ...options, typographyTheme: typography }),
    },
    utils: {
      pxToRem: (px: number) => pxToRem(px, fontSizeBase),
      pxToRemWithUnits: (px: number) => pxToRemWithUnits(px, fontSizeBase),
      colorWithAlpha,
    },
    // Stays a function because the alias colours differ between the looks; createTheme calls it
    // with those of its layer.
    elementInteraction: (alias: AliasColors): ElementInteraction => ({
      ...interactionTables,
      background: elementInteractionFactory({ global: palette, alias }, interactionTables.backgroundBaseIntensitiesIndex),
      foreground: elementInteractionFactory({ global: palette, alias }, interactionTables.foregroundBaseIntensitiesIndex),
    }),
  };
};
/**
 * Taken from the function itself, so a token added there is typed without a second declaration.
 */
export type BrandTokens = ReturnType<typeof createTokens>;

export type ShadowColors = ShadowTheme['colors'];
type LayerValues = {
  aliasColors: AliasColors;
  /**
   * Colours both the shadow tokens and the box shadows, unless the latter have colours of their
   * own.
   */
  shadowColors: ShadowColors;
  /** Where they differ from the shadow tokens' colours. */
  boxShadowColors?: ShadowColors;
  /**
   * A function because it is called twice, once for the shadow tokens and once for the box
   * shadows.
   */
  shadowModels: (colors: ShadowColors) => Record<ShadowModelName, ShadowModel>;
  gradients: GradientTheme['colors'];
  lottieAnimations: LottieAnimations;
};

/**
 * Keeps the rest of each name and swaps model for shadow, so a model and its shadow have to end
 * alike.
 */
const byShadow = <T>(models: Record<ShadowModelName, ShadowModel>, make: (model: ShadowModel) => T) =>
  mapValues(
    mapKeys(models, (_, name) => name.replace('model', 'shadow') as ShadowName),
    make,
  );

/** Runs twice for each brand: what differs between its light and its dark look. */
export const createAliasLayer = <C extends Partial<ComponentThemes>>(
  { shadowColors, boxShadowColors = shadowColors, shadowModels, gradients, ...values }: LayerValues,
  layerComponents: (shadows: ShadowTheme['tokens']) => C,
) => {
  const models = shadowModels(shadowColors);
  // The components' records get these tokens, so their shadows follow shadowColors even where
  // boxShadowColors differs.
  const tokens = byShadow(models, composeShadow);
  return {
    ...values,
    gradient: { angles: { ...GradientAnglesOptions }, colors: gradients },
    shadows: { tokens, models, colors: shadowColors },
    boxShadows: byShadow(shadowModels(boxShadowColors), (model) => composeShadow(model).boxShadow),
    components: layerComponents(tokens),
  };
};
export type AliasLayer = ReturnType<typeof createAliasLayer>;

type ExportedRecords = { readonly [K in keyof ComponentThemes as `${Capitalize<K>}Theme`]?: ComponentThemes[K] };
/**
 * Keeps just the keys that the brand exports, so the result's type shows which records are absent.
 */
type KeysOf<E> = { [K in keyof ComponentThemes]: `${Capitalize<K>}Theme` extends keyof E ? K : never }[keyof ComponentThemes];

/** The records that a brand exports as `ButtonTheme`, under the components' keys. */
export const componentsOf = <E extends ExportedRecords>(exported: E): Pick<ComponentThemes, KeysOf<E>> =>
  Object.fromEntries(
    Object.entries(exported).flatMap(([name, record]) => {
      // ButtonTheme gives Button and then the key button. An export that does not begin with a
      // capital or end in Theme is dropped without an error.
      const component = /^([A-Z]\w*)Theme$/.exec(name)?.[1];
      return component === undefined ? [] : [[lowerFirst(component), record]];
    }),
  ) as Pick<ComponentThemes, KeysOf<E>>;

type Defaults = { appearance: TypographyAppearance; composedElement: ElementSizeKey; avatar: ElementSizeKey; darkSurface: PlainColor };

export const createDefaultProps = (
  palette: ColorPalette,
  { appearance, composedElement, avatar, darkSurface }: Defaults,
): DesignSystemTheme['defaultProps'] => {
  // The brand surface shares its token with the dark one.
  const colorTokens = { light: 'primary-light', dark: 'primary-dark', brand: 'primary-dark' } as const;
  // The keys have to match those of colorTokens, since each surface finds its token there by its
  // own key.
  const surfaces = { light: palette.color_01[50], dark: darkSurface, brand: palette.color_02[100] };
  return {
    typography: { appearance, colorToken: colorTokens.light, colorVariant: mapValues(colorTokens, (colorToken) => ({ colorToken })) },
    composedElement: { mode: 'inner', size: composedElement },
    avatar: { size: avatar },
    colorPalette: mapValues(surfaces, (backgroundColor, surface) => ({ backgroundColor, colorToken: colorTokens[surface] })),
  };
};

/**
 * Apart from the name, these fields pass into the theme unchanged.
 */
type ThemeValues = Pick<DesignSystemTheme, 'fontsUrl' | 'dynamicImportFont' | 'components' | 'defaultProps'> & {
  name: ThemeName;
  tokens: BrandTokens;
  layer: AliasLayer;
};

/** Runs twice for each brand. */
export const createTheme = ({ name, tokens, layer, ...values }: ThemeValues): DesignSystemTheme => ({
  ...values,
  themeName: name,
  friendlyName: name,
  palette: { alias: layer.aliasColors, global: tokens.palette },
  colorPalette: tokens.palette,
  typography: tokens.typography,
  categories: tokens.categories,
  spacing: tokens.spacing,
  borderRadius: tokens.borderRadius,
  elementSize: tokens.elementSize,
  transition: tokens.transition,
  mixins: tokens.mixins,
  utils: tokens.utils,
  elementInteraction: tokens.elementInteraction(layer.aliasColors),
  gradient: layer.gradient,
  lottieAnimations: layer.lottieAnimations,
  shadows: layer.shadows,
  boxShadows: layer.boxShadows,
  opacity: OpacityTheme,
  breakpoints: MediaBreakpoints,
  locale: { default: 'pt-BR' },
});

/**
 * Functions are tested first because a function also extends object and would otherwise be mapped
 * to its properties.
 */
type DeepPartial<T> = T extends (...args: never[]) => unknown
  ? T
  : T extends readonly unknown[]
    ? T
    : T extends object
      ? { [K in keyof T]?: DeepPartial<T[K]> }
      : T;

/**
 * Takes plain objects only: an array, a class instance or an object without a prototype is not
 * merged but replaces the old value whole.
 */
const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && Object.getPrototypeOf(value) === Object.prototype;

/** A copy of a shared record with a brand's own leaves; functions and lists are leaves. */
export const override = <T extends object>(record: T, changes: DeepPartial<T>): T => {
  // The copy is shallow: branches that the changes do not touch stay shared with the original
  // record, so neither may be altered in place.
  const copy = { ...record } as Record<string, unknown>;
  for (const [key, value] of Object.entries(changes)) {
    const old = copy[key];
    // Merges where both sides are plain objects: { a: { x: 1, y: 2 } } changed by { a: { x: 5 } }
    // gives { a: { x: 5, y: 2 } }. A key given as undefined overwrites the old value; leaving it
    // out keeps it.
    copy[key] = isRecord(old) && isRecord(value) ? override(old, value) : value;
  }
  return copy as T;
};
