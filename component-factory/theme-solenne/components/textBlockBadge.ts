import { textBlockBadgeTheme } from '@component-factory/base/theme';
import { ArrowRight, Check, Question } from '@component-factory/icons/solenne';
import { tokens } from '#tokens/index.ts';

const icon = { source: Question.Fill };
const counter = { outline: true, borderColor: 'color_02.100', contentColor: 'color_02.100' } as const;

export const TextBlockBadgeTheme = textBlockBadgeTheme(
  tokens,
  {
    title: { appearance: 'subtitle-100-04' },
    description: { appearance: 'body-100-02' },
    link: { size: 'medium', endContent: ArrowRight.Fill },
  },
  { question: Question.Fill, check: Check.Outline },
  {
    tooltip: {
      light: { badge: { backgroundColor: 'color_02.100', contentColor: 'color_01.50', icon } },
      dark: { badge: { outline: true, contentColor: 'color_01.50', borderColor: 'color_01.50', icon } },
    },
    counter: { light: { badge: { ...counter, label: '' } }, dark: { badge: counter } },
  },
);
