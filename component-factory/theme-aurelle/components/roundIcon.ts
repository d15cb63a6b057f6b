/*
 * Builds the round icon theme with a filled Question icon, a light neutral disc colour and a slate
 * icon colour.
 */
import { roundIconTheme } from '@component-factory/base/theme';
import { Question } from '@component-factory/icons/aurelle';
import { tokens } from '#tokens/index.ts';

const { color_01: neutral, color_09: slate } = tokens.palette;

export const RoundIconTheme = roundIconTheme(tokens, { icon: Question.Fill, color: neutral[80], iconColor: slate[300] });
