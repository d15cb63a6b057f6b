/*
 * Builds the carousel dots theme with one side dot and two middle dots.
 */
import { carouselNavigationDotsTheme } from '@component-factory/base/theme';
import { tokens } from '#tokens/index.ts';

export const CarouselNavigationDotsTheme = carouselNavigationDotsTheme(tokens, { sideDotsCount: 1, middleDotsCount: 2 });
