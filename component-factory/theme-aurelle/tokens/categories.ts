/*
 * Ties category keys to a glyph and one common pair of colours. Each entry passes look a function
 * instead of the glyph itself, and the icon getter calls it when the icon is read. Building the
 * table therefore touches no glyph.
 */
import type { CategoryLook } from '@component-factory/base/theme';
import * as glyphs from '@component-factory/icons/aurelle';
import { ColorPaletteTheme } from './palette.ts';

/** Only who shows a category has its glyph drawn. */
const look = (glyph: () => (typeof glyphs)['Home']): CategoryLook => ({
  // Runs again at each read and returns a new object, so two reads are not equal by reference.
  // Spreading a look would run the getter at once and store its result, which undoes the delay.
  get icon() {
    // Expects a glyph with both a filled and an outlined form; the filled one becomes the default.
    const { Fill, Outline } = glyph();
    return { default: Fill, outline: Outline };
  },
  color: ColorPaletteTheme.color_02[100],
  backgroundColor: ColorPaletteTheme.color_01[50],
});

/** By the design key that the server sends with a category. */
export const CategoriesTheme = {
  home: look(() => glyphs.Home),
  loans: look(() => glyphs.LoansRents),
  telecom: look(() => glyphs.MobilePhone),
  utilities: look(() => glyphs.Lamp),
  insurance: look(() => glyphs.Insurance),
  pet: look(() => glyphs.Pets),
  fuel: look(() => glyphs.Fuel),
  transport: look(() => glyphs.Transport),
  leisure: look(() => glyphs.Travel),
  supermarket: look(() => glyphs.Supermarket),
  restaurants: look(() => glyphs.Restaurant),
  coffee: look(() => glyphs.Coffee),
  clothing: look(() => glyphs.Clothing),
  shopping: look(() => glyphs.Shopping),
  technology: look(() => glyphs.Technology),
  subscription: look(() => glyphs.Subscription),
  hobbies: look(() => glyphs.Star),
  savings: look(() => glyphs.InvestSaving),
  healthCare: look(() => glyphs.Heart),
  hairdresser: look(() => glyphs.Hairdressers),
  education: look(() => glyphs.Education),
  unknown: look(() => glyphs.Question),
  fee: look(() => glyphs.Govern),
  several: look(() => glyphs.Several),
  widthDraw: look(() => glyphs.Money),
  income: look(() => glyphs.Income),
  earnings: look(() => glyphs.ChartBarVAscending02),
};
