/*
 * Builds the text block badge theme from typography, two icons and overrides for the tooltip and
 * counter on light and dark.
 */
import { textBlockBadgeTheme } from '@component-factory/base/theme';
import { Check, Question } from '@component-factory/icons/aurelle';
import { tokens } from '#tokens/index.ts';

const neutral = tokens.palette.color_01;
/**
 * Shared by both tooltip variants; light places it in a composed element with a background, dark
 * in an outlined badge.
 */
const icon = { source: Question.Fill, svgProps: { fill: neutral[50] } };

export const TextBlockBadgeTheme = textBlockBadgeTheme(
  tokens,
  { title: { appearance: 'body-100-04' }, description: { appearance: 'body-75-02' }, link: { size: 'medium' } },
  { question: Question.Fill, check: Check.Fill },
  {
    tooltip: {
      light: { composedElement: { icon, container: { styles: { background: neutral[100] } } } },
      dark: { badge: { outline: true, icon } },
    },
    counter: { light: { badge: { outline: true, label: '' } }, dark: { badge: { outline: true } } },
  },
);
