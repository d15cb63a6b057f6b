import { roundIconTheme } from '@component-factory/base/theme';
import { Box } from '@component-factory/icons/solenne';
import { tokens } from '#tokens/index.ts';

const neutral = tokens.palette.color_01;

export const RoundIconTheme = roundIconTheme(tokens, { icon: Box.Fill, color: neutral[60], iconColor: neutral[90] });
