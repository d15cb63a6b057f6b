import { Box, cssToNativeStyle, type StyleRecord } from '@component-factory/base';
import { DividerLine } from '#divider-line/index.ts';
import type { ListDivider } from './types.ts';

/** The row's own space at both sides. */
const insetsOf = (row: StyleRecord): StyleRecord => {
  const { padding, paddingHorizontal = padding, margin, marginHorizontal = margin, ...sides } = cssToNativeStyle(row);
  const { paddingLeft = paddingHorizontal, paddingRight = paddingHorizontal } = sides;
  const { marginLeft = marginHorizontal, marginRight = marginHorizontal } = sides;
  return { paddingLeft, paddingRight, marginLeft, marginRight } as StyleRecord;
};

export const RowDivider = ({ divider, row }: { divider: ListDivider; row: StyleRecord }) => {
  const { inside, props }: Exclude<ListDivider, boolean> = typeof divider === 'object' ? divider : { inside: false };
  const line = <DividerLine {...props} />;
  return inside === false ? line : <Box styles={insetsOf(row)}>{line}</Box>;
};
