import { type ColorValue, type IconForm, ThemeName } from '@component-factory/base';
import type { CategoryDesign } from '#enums/CategoryDesign.ts';
import { aurelle } from './aurelle.ts';
import { solenne } from './solenne.ts';

interface CategoryLook {
  icons: Readonly<Record<CategoryDesign, { default: IconForm; outline: IconForm }>>;
  color: ColorValue;
  backgroundColor: ColorValue;
}

// Only the icons of the theme that is asked for are loaded.
const first: CategoryLook = {
  get icons() {
    return aurelle;
  },
  color: 'color_02.100',
  backgroundColor: 'color_01.70',
};
const second: CategoryLook = {
  get icons() {
    return solenne;
  },
  color: 'color_01.500',
  backgroundColor: 'color_10.50',
};

/** How each theme draws categories. */
export const Icons = {
  [ThemeName.Aurelle]: first,
  [ThemeName.AurelleDark]: first,
  [ThemeName.Solenne]: second,
  [ThemeName.SolenneDark]: second,
};
