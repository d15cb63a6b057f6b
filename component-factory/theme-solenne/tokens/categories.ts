import type { CategoryLook } from '@component-factory/base/theme';
import * as glyphs from '@component-factory/icons/solenne';
import { ColorPaletteTheme } from './palette.ts';

type Glyph = (typeof glyphs)['House'];
const look = (icon: CategoryLook['icon']): CategoryLook => ({
  icon,
  color: ColorPaletteTheme.color_03[100],
  backgroundColor: ColorPaletteTheme.color_10[50],
});
const both = ({ Fill, Outline }: Glyph) => look({ default: Fill, outline: Outline });
const outlined = ({ Outline }: Glyph) => look({ default: Outline, outline: Outline });

/** By the design key that the server sends with a category. */
export const CategoriesTheme = {
  home: both(glyphs.House),
  loans: both(glyphs.Coins),
  telecom: look({ default: glyphs.Phone.Fill, outline: glyphs.Mobile.Outline }),
  utilities: outlined(glyphs.Water),
  insurance: both(glyphs.Umbrella),
  pet: outlined(glyphs.Paw),
  fuel: outlined(glyphs.GasStation),
  transport: outlined(glyphs.Bus3),
  leisure: outlined(glyphs.Airplane),
  supermarket: both(glyphs.ShoppingCart),
  restaurants: both(glyphs.Cocktail),
  coffee: both(glyphs.Croissant),
  clothing: outlined(glyphs.TShirt),
  shopping: outlined(glyphs.ShopHouse),
  technology: outlined(glyphs.Laptop1),
  subscription: outlined(glyphs.Receipt),
  hobbies: outlined(glyphs.Theater),
  savings: outlined(glyphs.PigOutline),
  healthCare: both(glyphs.Heart),
  hairdresser: outlined(glyphs.HairBrush),
  education: outlined(glyphs.Study),
  unknown: outlined(glyphs.Cube),
  fee: outlined(glyphs.Bank),
  several: both(glyphs.Settings),
  widthDraw: outlined(glyphs.Withdraw),
  income: outlined(glyphs.MoneyBagEuro),
  earnings: outlined(glyphs.EuroIncrease),
};
