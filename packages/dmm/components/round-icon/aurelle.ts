import type { IconComponent } from '@component-factory/base';
import { Euro, Shapes, Water } from '@component-factory/icons/aurelle';
import { CategoriesTheme } from '@component-factory/theme-aurelle/tokens';
import { mapValues } from 'es-toolkit';

const both = ({ Fill, Outline }: IconComponent) => ({ default: Fill, outline: Outline });

/** The first brand's icon of each category: its theme's, but for three. */
export const aurelle = {
  ...mapValues(CategoriesTheme, ({ icon }) => icon),
  utilities: both(Water),
  several: both(Shapes),
  income: both(Euro),
};
