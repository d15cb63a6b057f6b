import { CategoriesTheme } from '@component-factory/theme-solenne/tokens';
import { mapValues } from 'es-toolkit';

/** The second brand's icon of each category: its theme's. */
export const solenne = mapValues(CategoriesTheme, ({ icon }) => icon);
