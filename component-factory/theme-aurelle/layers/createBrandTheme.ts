/*
 * Builds a complete theme for one of two looks out of the same tokens and component modules. The
 * name is turned into surfaces, a note colour and an overlay flag, while the shadow colour,
 * aliases and loader go into an alias layer. That layer hands shadows to a callback, which makes
 * the records that differ by look. createTheme then receives those records laid over the shared
 * ones.
 */
import {
  type AliasColors,
  type AnimationSource,
  badgeTheme,
  checkboxTheme,
  componentsOf,
  createAliasLayer,
  createDefaultProps,
  createTheme,
  type DesignSystemTheme,
  generateLottieAnimationTheme,
  overlayTheme,
  type PlainColor,
  radioTheme,
} from '@component-factory/base/theme';
import { Animations, dynamicImportFont } from '#assets/index.ts';
import * as records from '#components/index.ts';
import { tokens } from '#tokens/index.ts';
import { generateShadowModels } from './generateShadowModels.ts';
import { onDark, onLight } from './surfaces.ts';

const { palette, elementSize } = tokens;
const { color_01: neutral, color_02: brand, color_03: red, color_15: violet, color_16: plum } = palette;

/**
 * The name is a closed union because it is compared below; a third name added here would fall into
 * the light branch.
 */
type LookValues = { name: 'Aurelle' | 'AurelleDark'; aliasColors: AliasColors; shadowColor: PlainColor; loader: AnimationSource };

/** The light or the dark look: all that differs between them comes from here, everything else they share. */
export const createBrandTheme = ({ name, aliasColors, shadowColor, loader }: LookValues): DesignSystemTheme => {
  const isDark = name === 'AurelleDark';
  // The two tone sets trade places: in the dark look the default surface takes onDark and the
  // inverse one onLight. Badge, checkbox and radio receive both.
  const surfaces = isDark ? { onDefault: onDark, onInverse: onLight } : { onDefault: onLight, onInverse: onDark };
  const note = isDark ? 'secondary-dark' : 'secondary-light';
  // Records that take a shadow are made in the callback because the shadows depend on the look's
  // colour. For the dark look neutral[500] colours models one to seven, while the eighth takes
  // brand[100] in either look. The gradients do not vary with the look. A record moved into the
  // callback becomes a separate object per look, even if its contents stay equal.
  const layer = createAliasLayer(
    {
      aliasColors,
      shadowColors: { color_01: shadowColor, color_02: brand[100] },
      shadowModels: generateShadowModels,
      gradients: {
        'gradient-01': [{ value: brand[100] }, { value: red[80] }],
        'gradient-02': [{ value: brand[100] }, { value: plum[100] }],
        'gradient-03': [{ value: brand[100] }, { value: red[90] }],
        'gradient-04': [{ value: violet[100] }, { value: plum[100] }],
        'gradient-05': [{ value: brand[100] }, { value: brand[80] }],
        'gradient-06': [{ value: neutral[70] }, { value: neutral[50] }],
      },
      lottieAnimations: generateLottieAnimationTheme(Animations, loader),
    },
    (shadow) => ({
      accountCard: records.generateAccountCardTheme({ defaultShadow: shadow.shadow_02, hoverShadow: shadow.shadow_03 }),
      accountList: records.generateAccountListTheme({ shadow: shadow.shadow_01 }),
      badge: badgeTheme(surfaces, elementSize),
      banner: records.generateBannerTheme({ defaultShadow: shadow.shadow_03, hoverShadow: shadow.shadow_04 }),
      breadcrumb: records.generateBreadcrumbTheme({ note }),
      callout: records.generateCalloutTheme({ shadow: shadow.shadow_02 }),
      cards: records.generateCardsTheme({ shadow: shadow.shadow_01 }),
      categoryList: records.generateCategoryListTheme({ shadow: shadow.shadow_01, note }),
      checkbox: checkboxTheme(surfaces, elementSize),
      footerContainer: records.generateFooterContainerTheme({ shadow: shadow.shadow_01 }),
      headerNavBar: records.generateHeaderNavBarTheme({ boxShadow: shadow.shadow_01.boxShadow }),
      headerTitle: records.generateHeaderTitleTheme({ containerShadow: shadow.shadow_01 }),
      inputField: records.generateInputFieldTheme({ note }),
      overlay: overlayTheme(neutral, isDark),
      popupMenu: records.generatePopupMenuTheme({ shadow: shadow.shadow_05 }),
      radio: radioTheme(surfaces, elementSize),
      roundButton: records.generateRoundButtonTheme({ shadow: shadow.shadow_03 }),
      roundButtonExpanded: records.generateRoundButtonExpandedTheme({ shadow: shadow.shadow_01 }),
      transactionList: records.generateTransactionListTheme({ shadow: shadow.shadow_01, note }),
    }),
  );
  // The layer's records are spread last, so they replace a shared record of the same key. Both
  // looks pass the same tokens object, so a change to the tokens reaches both.
  return createTheme({
    name,
    tokens,
    layer,
    components: { ...componentsOf(records), ...layer.components },
    defaultProps: createDefaultProps(palette, {
      appearance: 'body-100-04',
      composedElement: 'medium',
      avatar: 'small',
      darkSurface: neutral[400],
    }),
    fontsUrl: 'https://fonts.googleapis.com/css2?family=Montserrat:wght@300..900',
    dynamicImportFont,
  });
};
