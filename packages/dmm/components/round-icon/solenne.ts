import * as glyphs from '@component-factory/icons/solenne';
import { both, type CategoryIcons, outlined } from './CategoryIcons.ts';

/** The second brand's icon of each category; many have an outline only. */
export const solenne: CategoryIcons = {
  home: both(glyphs.House),
  loans: both(glyphs.Coins),
  telecom: { default: glyphs.Phone.Fill, outline: glyphs.Mobile.Outline },
  utilities: outlined(glyphs.Water),
  insurance: both(glyphs.Umbrella),
  pet: outlined(glyphs.Paw),
  fuel: outlined(glyphs.GasStation),
  transport: outlined(glyphs.Bus3),
  supermarket: both(glyphs.ShoppingCart),
  restaurants: both(glyphs.Cocktail),
  coffee: both(glyphs.Croissant),
  clothing: outlined(glyphs.TShirt),
  shopping: outlined(glyphs.ShopHouse),
  technology: outlined(glyphs.Laptop1),
  subscription: outlined(glyphs.Receipt),
  hobbies: outlined(glyphs.Theater),
  leisure: outlined(glyphs.Airplane),
  healthCare: both(glyphs.Heart),
  hairdresser: outlined(glyphs.HairBrush),
  education: outlined(glyphs.Study),
  unknown: outlined(glyphs.Cube),
  fee: outlined(glyphs.Bank),
  several: both(glyphs.Settings),
  widthDraw: outlined(glyphs.Withdraw),
  income: outlined(glyphs.MoneyBagEuro),
  savings: outlined(glyphs.PigOutline),
  earnings: outlined(glyphs.EuroIncrease),
};
