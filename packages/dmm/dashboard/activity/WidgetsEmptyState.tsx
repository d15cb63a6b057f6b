import { createLook } from '@vantor/core/screen-kit';
import { EmptyStateBase } from '#components/empty-state/EmptyStateBase.tsx';

const SPACE = { mh: 's9', mb: 's6', pb: 's4' } as const;

const useLook = createLook({
  tvq: {
    baseProps: { appearance: 'body-75-02', colorsLevel: 'neutralPrimary' },
    boldProps: { appearance: 'microcopy-100-04' },
  },
  qx: {
    baseProps: { appearance: 'microcopy-100-01', colorsLevel: 'secondary' },
    boldProps: { appearance: 'microcopy-100-01' },
  },
} as const);

/** Stands in place of the widgets of a cycle that none has something to say of. */
export const WidgetsEmptyState = ({ text }: { text: string }) => <EmptyStateBase sx={SPACE} textBlock={{ text, ...useLook() }} />;
