import { withMultiApp } from '@vantor/core/screen-kit';
import { EmptyStateBase } from '#components/empty-state/EmptyStateBase.tsx';

interface WidgetsEmptyStateProps {
  text: string;
}

const SPACE = { mh: 's9', mb: 's6', pb: 's4' } as const;

const WidgetsEmptyStateTvq = ({ text }: WidgetsEmptyStateProps) => (
  <EmptyStateBase
    sx={SPACE}
    textBlock={{
      text,
      baseProps: { appearance: 'body-75-02', colorsLevel: 'neutralPrimary' },
      boldProps: { appearance: 'microcopy-100-04' },
    }}
  />
);
const WidgetsEmptyStateQx = ({ text }: WidgetsEmptyStateProps) => (
  <EmptyStateBase
    sx={SPACE}
    textBlock={{
      text,
      baseProps: { appearance: 'microcopy-100-01', colorsLevel: 'disabled' },
      boldProps: { appearance: 'microcopy-100-01' },
    }}
  />
);

/** Stands in place of the widgets of a cycle that none has something to say of. */
export const WidgetsEmptyState = withMultiApp({ tvq: WidgetsEmptyStateTvq, qx: WidgetsEmptyStateQx });
