/*
 * Builds the list text block element theme by passing this theme's tokens and Question icon to the
 * shared builder.
 */
import { listTextBlockElementTheme } from '@component-factory/base/theme';
import { Question } from '@component-factory/icons/aurelle';
import { tokens } from '#tokens/index.ts';

export const ListTextBlockElementTheme = listTextBlockElementTheme(tokens, { Question });
