/*
 * Defines the shape of a finished theme and of the parts it is made from. Most tables are keyed by
 * the names in `tokens.ts`, so a name added there has to receive a value in each theme before the
 * program compiles. `DesignSystemTheme` gathers the parts, and `WithTheme` splits it again for a
 * component: everything but the records arrives as `core`, and the requested records lie beside
 * it. Apart from `ThemeName`, all of this exists for the compiler only.
 */
import type { IconForm } from '../icon/types.ts';
import type { ComponentThemes } from './records/index.ts';
import type {
  AliasColors,
  ColorFamily,
  ColorPalette,
  ColorValue,
  PlainColor,
  ElementSizeEntry,
  ElementSizeKey,
  FontWeightKey,
  GradientName,
  HexColor,
  InteractionStatus,
  LineHeightName,
  PxText,
  ShadowModel,
  ShadowModelName,
  ShadowName,
  ShadowToken,
  SpacingToken,
  SurfaceVariant,
  TextCase,
  TypographyAppearance,
  TypographyColorLevel,
  TypographyColorToken,
  TypographySizeKey,
} from './tokens.ts';

/** Published under each theme object's own name; the value equals the key. */
export const ThemeName = { Aurelle: 'Aurelle', AurelleDark: 'AurelleDark', Solenne: 'Solenne', SolenneDark: 'SolenneDark' } as const;
/**
 * Shares its name with the constant, so one import serves as value and type. The union follows the
 * constant's values.
 */
export type ThemeName = (typeof ThemeName)[keyof typeof ThemeName];

export type Palette = { alias: AliasColors; global: ColorPalette };

export type AppearanceEntry = {
  fontFamily: string;
  fontWeight: FontWeightKey;
  fontSize: number;
  /** A factor of the font size. */
  lineHeight: number;
  letterSpacing?: number;
};

export type FontFamily = {
  name: string;
  fontSizeBase: number;
  lineHeightBase: number;
  fontFamilyWithWeight: Record<FontWeightKey, string>;
  fontWeightMap: Record<FontWeightKey, number>;
  /**
   * On native a weight key leads to the name of a font face, with a separate table for italics; on
   * the web the same key leads to a number. Code that handles weights must therefore pick the
   * table for its platform.
   */
  native: { fontWeightDictionary: { normal: Record<FontWeightKey, string>; italic: Record<FontWeightKey, string> } };
  web: { genericFamily: string; fontFaceSource: Record<number, string>; fontWeightDictionary: Record<FontWeightKey, number> };
  composableTypographyContainerOffset: number;
};

export type TypographyTheme = {
  fontsFamily: { fontFamily01: FontFamily };
  sizes: Record<TypographySizeKey, PxText>;
  lineHeightNames: Record<LineHeightName, number>;
  textCase: Record<TextCase, 'none' | 'lowercase' | 'uppercase' | 'capitalize'>;
  colors: Record<TypographyColorLevel, PlainColor>;
  colorTokens: Record<TypographyColorToken, PlainColor>;
  appearances: Record<TypographyAppearance, AppearanceEntry>;
  highlight?: Readonly<Record<string, string | number>>;
};

/**
 * Carries the colour ready to paint together with the value it is known by, so a caller can pass
 * the token on without searching for it.
 */
export type ResolvedInteraction = { color: PlainColor; token: ColorValue };
export type InteractionQuery = {
  /**
   * A family such as `color_02` names no shade and leaves that choice to the resolver, whereas
   * `color_02.400` already contains one. This is the only required field of a query.
   */
  baseColor: ColorFamily | ColorValue;
  status?: InteractionStatus;
  intensity?: Partial<Record<InteractionStatus, number>>;
  shift?: number;
  /**
   * Partial, so only statuses that need a base colour of their own have to be listed.
   */
  statusColorMap?: Partial<Record<InteractionStatus, ColorFamily | ColorValue>>;
};
export type InteractionResolver = (query: InteractionQuery) => ResolvedInteraction;
export type ElementInteraction = {
  /**
   * Limited to four of the palette's ten shades, so each value can be used directly as a
   * `ColorShade`.
   */
  backgroundBaseIntensities: Record<InteractionStatus, 100 | 200 | 300 | 400>;
  backgroundBaseIntensitiesIndex: Record<InteractionStatus, number>;
  foregroundBaseIntensities: Record<InteractionStatus, 100 | 200 | 300 | 400>;
  foregroundBaseIntensitiesIndex: Record<InteractionStatus, number>;
  background: InteractionResolver;
  foreground: InteractionResolver;
};

/** Vector-animation data as the player takes it. */
export type AnimationSource = { v: string; fr: number; ip: number; op: number; w: number; h: number; assets: unknown[]; layers: unknown[] };
export type LottieAnimations = {
  loader: { default: AnimationSource; neutral: AnimationSource; brand: AnimationSource };
  emptyState: AnimationSource;
  button: Record<'check' | 'checkGrey' | 'loading' | 'loadingGrey' | 'loadingMagenta', AnimationSource>;
  /**
   * Read by surface first and then by state, as in `checkbox.dark.checked`, which makes four
   * animations.
   */
  checkbox: Record<'light' | 'dark', Record<'checked' | 'unchecked', AnimationSource>>;
  radioButton: Record<'light' | 'dark', Record<'checked' | 'unchecked', AnimationSource>>;
};

export type Transition = {
  /**
   * Durations are texts with their unit, such as `200ms`, ready for a style sheet.
   */
  transitionDuration: string;
  transitionTimingFunction: string;
  transitionDelay?: string;
  transitionProperty?: string;
};

export type ShadowTheme = {
  tokens: Record<ShadowName, ShadowToken>;
  models: Record<ShadowModelName, ShadowModel>;
  colors: { color_01: PlainColor; color_02: PlainColor };
};
export type GradientStop = {
  value: PlainColor;
  /** Per cent. */
  opacity?: number;
};
/**
 * `colors` must cover all six gradient names, but `angles` accepts any text as a key, so the
 * compiler does not notice a missing or misspelt angle name.
 */
export type GradientTheme = { angles: Readonly<Record<string, number>>; colors: Record<GradientName, readonly GradientStop[]> };

/**
 * `color` has to start with a hash, while `backgroundColor` may also be a form such as
 * `transparent` or an `rgb` text.
 */
export type CategoryLook = { icon: { default: IconForm; outline: IconForm }; color: HexColor; backgroundColor: PlainColor };

/**
 * A parameter of type `never` lets mixins with quite different options fit this one type. The
 * price is that a mixin read from the theme cannot be called with real options until it is given
 * its precise type again.
 */
type StyleMixin = (options: never) => string;

export type DesignSystemTheme = {
  fontsUrl: string;
  dynamicImportFont: () => void;
  palette: Palette;
  /** The same object as `palette.global`. */
  colorPalette: ColorPalette;
  gradient: GradientTheme;
  locale: { default: string };
  mixins: Record<'shadowMixin' | 'gradientMixin' | 'typographyMixin' | 'transitionMixin', StyleMixin>;
  utils: {
    pxToRem: (px: number) => number;
    pxToRemWithUnits: (px: number) => string;
    colorWithAlpha: (color: PlainColor, alpha: number) => PlainColor;
  };
  themeName: ThemeName;
  friendlyName: string;
  borderRadius: Record<ElementSizeKey, number>;
  /**
   * Keys are free text, so undefined is part of the value type and a reader has to handle a
   * category without a look.
   */
  categories: Readonly<Record<string, CategoryLook | undefined>>;
  lottieAnimations: LottieAnimations;
  boxShadows: Record<ShadowName, string>;
  shadows: ShadowTheme;
  spacing: Record<SpacingToken, PxText>;
  typography: TypographyTheme;
  components: ComponentThemes;
  elementSize: Record<ElementSizeKey, ElementSizeEntry>;
  elementInteraction: ElementInteraction;
  transition: Record<'transition1' | 'transition2' | 'transition3', Transition>;
  opacity: Readonly<Record<string, number>>;
  breakpoints: Readonly<Record<'mobileSmall' | 'mobile' | 'mobileLarge' | 'tablet' | 'laptop' | 'desktop', number>>;
  /**
   * Fallbacks for properties that a component is not given. `colorVariant` and `colorPalette` need
   * an entry for each surface variant, `brand` included.
   */
  defaultProps: {
    typography: {
      appearance: TypographyAppearance;
      colorToken: TypographyColorToken;
      colorVariant: Record<SurfaceVariant, { colorToken: TypographyColorToken }>;
    };
    composedElement: { mode: 'inner' | 'outer'; size: ElementSizeKey };
    avatar: { size: ElementSizeKey };
    colorPalette: Record<SurfaceVariant, { backgroundColor: PlainColor; colorToken: TypographyColorToken }>;
  };
};

export type { ComponentThemes };
/**
 * The keys that `WithTheme` accepts. If none is given, its default `never` picks no records and
 * only `core` is handed down.
 */
export type ComponentKey = keyof ComponentThemes;
/** What `withTheme` hands down as `theme`. */
export type WithTheme<K extends ComponentKey = never> = { core: Omit<DesignSystemTheme, 'components'> } & Pick<ComponentThemes, K>;
