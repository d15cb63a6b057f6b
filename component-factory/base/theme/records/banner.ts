/*
 * Builds the banner's record in two calls: the first takes brand tokens and fixes the measures,
 * the second takes two shadows and returns the `default` and `popup` kinds. Small helpers turn
 * tuples into style objects, `texts` groups the text parts, and `inline` joins them with container
 * and image styles. The record type is inferred from the result, so a change of shape here also
 * changes the exported type.
 */
import type { BrandTokens } from '../builders.ts';
import type { ShadowToken } from '../tokens.ts';

type Step = keyof BrandTokens['spacingNumeric'];
type Size = readonly [width: number | string, height: number];
type Text = readonly [appearance: string, marginBottom: number];

export const bannerTheme = ({ palette: { color_01: neutral }, spacingNumeric: space, borderRadius }: BrandTokens) => {
  const rounded = { borderRadius: borderRadius.xxxSmall };
  const box = ([width, height]: Size) => ({ width, height });
  const text = ([appearance, marginBottom]: Text) => ({ appearance, styles: { marginBottom } });
  // `chipMargin` is a key that is looked up in the spacing scale, whereas the second item of
  // `title` and `bodyText` is already a number.
  const texts = (chip: 'small' | 'medium', chipMargin: Step, title: Text, bodyText: Text, button: 'small' | 'medium' | 'large') => ({
    chip: { size: chip, styles: { marginBottom: space[chipMargin] } },
    title: text(title),
    bodyText: text(bodyText),
    button: { size: button, styles: { marginRight: space.s7 } },
    link: { size: 'medium' },
  });
  // `main` sizes both the picture and its container, so the two stay equal. For xSmall that is 122
  // by 132, with a background of 90 by 100.
  const inline = (alignment: 'top' | 'center', side: Step, main: Size, background: Size, content: ReturnType<typeof texts>) => ({
    ...content,
    container: { alignment, styles: rounded },
    contentWrapper: { styles: { paddingTop: space.s6, paddingBottom: space.s6, paddingLeft: space[side], paddingRight: space[side] } },
    imageContainer: { styles: box(main) },
    image: { main: { styles: box(main) }, background: { styles: { ...box(background), marginLeft: space.s6 } } },
  });
  const { s2, s4, s6, s7, s8 } = space;
  const size = {
    xSmall: inline('top', 's4', [122, 132], [90, 100], texts('small', 's4', ['body-100-04', s2], ['body-75-02', s6], 'small')),
    small: inline('top', 's4', [152, 166], [120, 134], texts('small', 's6', ['body-100-04', s2], ['body-75-02', s7], 'small')),
    medium: inline('center', 's4', [166, 180], [134, 148], texts('small', 's6', ['body-100-04', s2], ['body-75-02', s7], 'small')),
    large: inline('center', 's6', [232, 254], [200, 222], texts('small', 's6', ['subtitle-100-04', s4], ['body-75-02', s7], 'medium')),
    xLarge: inline('center', 's9', [312, 278], [264, 246], texts('small', 's6', ['subtitle-200-02', s6], ['body-75-02', s8], 'medium')),
    xxLarge: inline('center', 's9', [465, 416], [409, 384], texts('medium', 's6', ['headline-200-02', s6], ['body-100-02', 40], 'large')),
  };
  // Unlike the inline sizes, this one has no `main` image. `overflow: 'hidden'` clips the
  // full-width picture to the rounded corners.
  const popup = {
    ...texts('medium', 's6', ['headline-200-03', s6], ['body-100-02', s7], 'large'),
    container: { styles: { ...rounded, overflow: 'hidden', width: '800px' } },
    contentWrapper: { styles: { paddingTop: space.s9, paddingLeft: 40, paddingRight: 40, paddingBottom: 40 } },
    imageContainer: { styles: box(['100%', 300]) },
    image: { background: { styles: box(['100%', 300]) } },
  };
  // Generic so that the exact keys of `shadowMode` survive in the inferred type: `default` has a
  // hover shadow, `popup` does not.
  const colors = <T extends object>(shadowMode: T) => ({
    common: {
      title: { colorToken: 'primary-light' },
      bodyText: { colorToken: 'secondary-light' },
      chip: { appearance: 'secondary' },
      container: {
        backgroundMode: {
          grey: { backgroundColor: neutral[70] },
          white: { backgroundColor: neutral[50], border: `1px solid ${neutral[70]}` },
        },
        shadowMode,
      },
    },
  });
  return ({ defaultShadow, hoverShadow }: { defaultShadow: ShadowToken; hoverShadow: ShadowToken }) => ({
    default: { size, variant: colors({ default: defaultShadow, hover: hoverShadow }) },
    popup: { size: { common: popup }, variant: colors({ default: defaultShadow }) },
  });
};

/**
 * The inner ReturnType gives the function that takes the shadows, the outer one gives its result.
 */
export type BannerRecord = ReturnType<ReturnType<typeof bannerTheme>>;
