import { listTheme } from '@component-factory/base/theme';
import { tokens } from '#tokens/index.ts';

export const ListTheme = listTheme(tokens);
