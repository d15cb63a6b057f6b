import { timelineTheme } from '@component-factory/base/theme';
import { tokens } from '#tokens/index.ts';

export const TimelineTheme = timelineTheme(tokens);
