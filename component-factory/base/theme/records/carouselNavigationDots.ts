/*
 * Builds the record of the carousel's navigation dots from the neutral palette and two dot counts;
 * the other measures are fixed here.
 */
import type { BrandTokens } from '../builders.ts';

export type CarouselDotType = 'circle' | 'outline' | 'icon' | 'hidden';
type DotColors = Record<CarouselDotType, Record<'default' | 'selected', string>>;

export type CarouselNavigationDotsRecord = {
  base: {
    size: number;
    /** Shrinking dots on each side of the full-size ones. */
    sideDotsCount: number;
    middleDotsCount: number;
    spaceBetweenDots: number;
    defaultOpacity: number;
    selectedOpacity: number;
    iconScale: number;
  };
  variants: Record<'light' | 'dark', DotColors>;
};

export const carouselNavigationDotsTheme = (
  { palette: { color_01: neutral } }: BrandTokens,
  counts: Pick<CarouselNavigationDotsRecord['base'], 'sideDotsCount' | 'middleDotsCount'>,
): CarouselNavigationDotsRecord => {
  // The three visible types share one colour object, while `hidden` stays transparent whether
  // selected or not.
  const dots = (colors: DotColors['circle']): DotColors => ({
    circle: colors,
    outline: colors,
    icon: colors,
    hidden: { default: 'transparent', selected: 'transparent' },
  });
  // On dark both states have the same colour, so within one dot type the opacity, 0.5 against 1,
  // is what marks the selected dot.
  return {
    base: { size: 10, ...counts, spaceBetweenDots: 4, defaultOpacity: 0.5, selectedOpacity: 1, iconScale: 1.5 },
    variants: {
      light: dots({ default: neutral[80], selected: neutral[400] }),
      dark: dots({ default: neutral[50], selected: neutral[50] }),
    },
  };
};
