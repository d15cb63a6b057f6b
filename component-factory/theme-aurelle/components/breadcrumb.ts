/*
 * Binds the shared breadcrumb theme to these tokens and a right arrow.
 */
import { breadcrumbTheme } from '@component-factory/base/theme';
import { NavRight } from '@component-factory/icons/aurelle';
import { tokens } from '#tokens/index.ts';

export const generateBreadcrumbTheme = breadcrumbTheme(tokens, { NavRight });
