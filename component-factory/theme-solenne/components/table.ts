import { override, tableTheme } from '@component-factory/base/theme';
import { ChevronDown } from '@component-factory/icons/solenne';
import { tokens } from '#tokens/index.ts';

const { color_01: neutral, color_04: error } = tokens.palette;

export const TableTheme = override(tableTheme(tokens, ChevronDown.Fill), {
  th: { text: { normal: { appearance: 'microcopy-75-03', colorToken: 'secondary-02-light' } } },
  td: { text: { normal: { appearance: 'microcopy-100-01' }, bold: { appearance: 'microcopy-100-02' } } },
  tr: {
    body: {
      active: { backgroundColor: neutral[60] },
      error: { backgroundColor: error[50] },
      disabled: { backgroundColor: neutral[90] },
    },
    nth: { all: { borderBottom: `1px solid ${neutral[70]}` } },
  },
  sortIcon: { composedElement: { size: 'xxxSmall', icon: { svgProps: { fill: neutral[500] } } } },
});
