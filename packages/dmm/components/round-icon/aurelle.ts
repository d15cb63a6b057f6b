import * as glyphs from '@component-factory/icons/aurelle';
import { both, type CategoryIcons } from './CategoryIcons.ts';

/** The first brand's icon of each category. */
export const aurelle: CategoryIcons = {
  home: both(glyphs.Home),
  loans: both(glyphs.LoansRents),
  telecom: both(glyphs.MobilePhone),
  utilities: both(glyphs.Water),
  insurance: both(glyphs.Insurance),
  pet: both(glyphs.Pets),
  fuel: both(glyphs.Fuel),
  transport: both(glyphs.Transport),
  supermarket: both(glyphs.Supermarket),
  restaurants: both(glyphs.Restaurant),
  coffee: both(glyphs.Coffee),
  clothing: both(glyphs.Clothing),
  shopping: both(glyphs.Shopping),
  technology: both(glyphs.Technology),
  subscription: both(glyphs.Subscription),
  hobbies: both(glyphs.Star),
  leisure: both(glyphs.Travel),
  healthCare: both(glyphs.Heart),
  hairdresser: both(glyphs.Hairdressers),
  education: both(glyphs.Education),
  unknown: both(glyphs.Question),
  fee: both(glyphs.Govern),
  several: both(glyphs.Shapes),
  widthDraw: both(glyphs.Money),
  income: both(glyphs.Euro),
  savings: both(glyphs.InvestSaving),
  earnings: both(glyphs.ChartBarVAscending02),
};
