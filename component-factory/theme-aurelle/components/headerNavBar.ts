/*
 * Gives the base header navigation builder the tokens and six whole icon sets, without choosing a
 * style for any.
 */
import { headerNavBarTheme } from '@component-factory/base/theme';
import { Calendar, Clock, NavRight, Notifications, Search, UserGroup } from '@component-factory/icons/aurelle';
import { tokens } from '#tokens/index.ts';

export const generateHeaderNavBarTheme = headerNavBarTheme(tokens, { Calendar, Clock, NavRight, Notifications, Search, UserGroup });
