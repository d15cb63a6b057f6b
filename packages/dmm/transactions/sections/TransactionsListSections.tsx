import { FailedExclusions } from './FailedExclusions.tsx';
import { FullSections } from './FullSections.tsx';
import { HeaderAboveSearchSections } from './HeaderAboveSearchSections.tsx';
import { PreviewSections } from './PreviewSections.tsx';
import type { TransactionsListSectionsProps } from './TransactionsListSectionsProps.ts';

const Layout = (props: TransactionsListSectionsProps) => {
  if (props.preview) return <PreviewSections {...props} />;
  return props.headerAboveSearch ? <HeaderAboveSearchSections {...props} /> : <FullSections {...props} />;
};

/** Draws transactions under their days and months. */
export const TransactionsListSections = (props: TransactionsListSectionsProps) => (
  <>
    <FailedExclusions />
    <Layout {...props} />
  </>
);
