/*
 * Draws a text in place of an empty list of transactions, using the shared empty state. The caller
 * gives the text and the space below it, and the look gives the styles.
 */
import type { SpacingToken } from '@component-factory/base';
import { createLook } from '@vantor/core/screen-kit';
import { EmptyStateBase, type EmptyStateBaseProps } from '#components/empty-state/EmptyStateBase.tsx';

/**
 * The type is picked from EmptyStateBase's own textBlock, so the result can be spread into that
 * prop. NonNullable is needed because the prop may be undefined.
 */
const useLook = createLook<Pick<NonNullable<EmptyStateBaseProps['textBlock']>, 'baseProps' | 'boldProps'>>({
  tvq: { baseProps: { appearance: 'body-75-02', colorsLevel: 'neutralPrimary' }, boldProps: { appearance: 'microcopy-100-04' } },
  qx: { baseProps: { appearance: 'microcopy-100-01', colorsLevel: 'secondary' }, boldProps: { appearance: 'microcopy-100-01' } },
});

/** Stands in place of transactions that there are none of. */
export const TransactionsListEmptyState = ({ text, bottomSpace }: { text: string; bottomSpace: SpacingToken }) => (
  <EmptyStateBase sx={{ pt: 's8', ph: 's8', mb: bottomSpace }} textBlock={{ text, ...useLook() }} />
);
