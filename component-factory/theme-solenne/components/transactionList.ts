import { override, transactionListTheme } from '@component-factory/base/theme';
import { ColoredIcons } from '#assets/coloredIcons.tsx';
import { tokens } from '#tokens/index.ts';

const generate = transactionListTheme(tokens, { icon: { source: ColoredIcons.DotsV } });
const description = { appearance: 'microcopy-100-01' } as const;

export const generateTransactionListTheme: typeof generate = (shadows) =>
  override(generate(shadows), {
    item: {
      size: {
        middleContent: { title: { colorsLevel: 'primary' }, description },
        endContent: { typography: { title: { appearance: 'body-100-03' }, description } },
      },
    },
  });
