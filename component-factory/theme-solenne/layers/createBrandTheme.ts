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
const { color_01: neutral, color_02: brand } = palette;

type LookValues = { name: 'Solenne' | 'SolenneDark'; aliasColors: AliasColors; shadowColor: PlainColor; loader: AnimationSource };

/** The light or the dark look: all that differs between them comes from here, everything else they share. */
export const createBrandTheme = ({ name, aliasColors, shadowColor, loader }: LookValues): DesignSystemTheme => {
  const isDark = name === 'SolenneDark';
  const surfaces = isDark ? { onDefault: onDark, onInverse: onLight } : { onDefault: onLight, onInverse: onDark };
  const brandToInk = [{ value: brand[100] }, { value: neutral[500] }];
  const note = isDark ? 'secondary-dark' : 'secondary-light';
  const layer = createAliasLayer(
    {
      aliasColors,
      shadowColors: { color_01: shadowColor, color_02: brand[100] },
      boxShadowColors: { color_01: neutral[200], color_02: brand[100] },
      shadowModels: generateShadowModels,
      gradients: {
        'gradient-01': [{ value: brand[200] }, { value: brand[100] }],
        'gradient-02': brandToInk,
        'gradient-03': brandToInk,
        'gradient-04': brandToInk,
        'gradient-05': brandToInk,
        'gradient-06': [{ value: neutral[60] }, { value: neutral[60] }],
      },
      lottieAnimations: generateLottieAnimationTheme(Animations, loader),
    },
    (shadow) => ({
      accountCard: records.generateAccountCardTheme({ defaultShadow: shadow.shadow_02, hoverShadow: shadow.shadow_03 }),
      badge: badgeTheme(surfaces, elementSize),
      banner: records.generateBannerTheme({ defaultShadow: shadow.shadow_03, hoverShadow: shadow.shadow_04 }),
      breadcrumb: records.generateBreadcrumbTheme({ note }),
      callout: records.generateCalloutTheme({ shadow: shadow.shadow_02 }),
      cards: records.generateCardsTheme({ shadow: shadow.shadow_03 }),
      categoryList: records.generateCategoryListTheme({ shadow: shadow.shadow_01, note }),
      checkbox: checkboxTheme(surfaces, elementSize),
      footerContainer: records.generateFooterContainerTheme({ shadow: shadow.shadow_01 }),
      headerNavBar: records.generateHeaderNavBarTheme({ boxShadow: shadow.shadow_01.boxShadow }),
      inputField: records.generateInputFieldTheme({ note }),
      overlay: overlayTheme(neutral, isDark),
      popupMenu: records.generatePopupMenuTheme({ shadow: shadow.shadow_01 }),
      radio: radioTheme(surfaces, elementSize),
      roundButton: records.generateRoundButtonTheme({ shadow: shadow.shadow_02 }),
      roundButtonExpanded: records.generateRoundButtonExpandedTheme({ shadow: shadow.shadow_01 }),
      transactionList: records.generateTransactionListTheme({ shadow: shadow.shadow_01, note }),
    }),
  );
  return createTheme({
    name,
    tokens,
    layer,
    components: { ...componentsOf(records), ...layer.components },
    defaultProps: createDefaultProps(palette, {
      appearance: 'body-100-01',
      composedElement: 'xSmall',
      avatar: 'xLarge',
      darkSurface: neutral[500],
    }),
    fontsUrl: 'https://fonts.googleapis.com/css2?family=Figtree:ital,wght@0,300..900;1,300..900',
    dynamicImportFont,
  });
};
