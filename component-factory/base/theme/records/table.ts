import type { IconForm } from '../../icon/types.ts';
import type { BrandTokens } from '../builders.ts';

export const tableTheme = ({ palette, spacing, space }: BrandTokens, sortIcon: IconForm) => {
  const edges = {
    firstChild: { base: { paddingLeft: spacing.s6 } },
    lastChild: { base: { paddingRight: spacing.s6 } },
  };
  const line = `1px solid ${palette.color_01[90]}`;
  return {
    table: {
      container: ({ fullWidth = true }: { fullWidth?: boolean }) => ({ borderCollapse: 'collapse', ...(fullWidth && { width: '100%' }) }),
      children: { boxSizing: 'border-box', borderSpacing: 0 },
    },
    th: {
      text: { normal: { appearance: 'microcopy-75-07', colorToken: 'interaction-03-100' } },
      container: { base: { position: 'relative', height: 40, whiteSpace: 'nowrap', textAlign: 'left' } },
      nth: { all: { base: { padding: space('s0', 's4') } }, ...edges },
      iconSpacer: 4,
    },
    td: {
      text: { normal: { appearance: 'body-100-02' }, bold: { appearance: 'body-100-04' } },
      container: {
        base: { textAlign: 'left', transition: 'opacity 175ms cubic-bezier(0.4, 0.0, 0.2, 1)' },
        default: { height: 48 },
        condensed: { height: 32 },
      },
      nth: { all: { base: { padding: space('s4') }, condensed: { padding: space('s3', 's4') } }, ...edges },
      iconSpacer: 4,
    },
    tr: {
      header: { hover: { cursor: 'pointer' } },
      body: {
        default: { backgroundColor: palette.color_01[50] },
        hover: { backgroundColor: palette.color_01[70] },
        active: { backgroundColor: palette.color_07[50] },
        error: { backgroundColor: palette.color_03[50] },
        disabled: { backgroundColor: palette.color_01[80] },
      },
      feedback: { default: { borderSize: 4, totalSize: 8 } },
      expandableContent: {
        container: { padding: spacing.s7, backgroundColor: palette.color_01[70], position: 'relative' },
        overflowContainer: { overflow: 'hidden', width: '100%' },
      },
      nth: { all: { borderBottom: line }, lastChild: { borderBottom: '0 none' } },
      radius: '8px',
    },
    sortIcon: {
      animation: { opacity: { duration: 100, mouseOverVisibleValue: 1 }, transform: { duration: 150, ascending: 0, descending: 180 } },
      composedElement: { size: 'xSmall', mode: 'full', icon: { source: sortIcon, svgProps: { fill: palette.color_01[400] } } },
    },
  };
};

export type TableRecord = ReturnType<typeof tableTheme>;
