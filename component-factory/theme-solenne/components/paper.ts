import { paperTheme } from '@component-factory/base/theme';
import { tokens } from '#tokens/index.ts';

export const PaperTheme = paperTheme(tokens);
