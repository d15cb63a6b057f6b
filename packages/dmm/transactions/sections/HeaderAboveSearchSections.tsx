import { Box } from '@component-factory/base';
import { useMemo, useState } from 'react';
import { HeadersContext, StickySearchScrollView } from './StickySearchScrollView.tsx';
import { TransactionRows } from './TransactionRows.tsx';
import type { TransactionsListSectionsProps } from './TransactionsListSectionsProps.ts';

/** A page's list, whose header scrolls away while the search stays at the top. */
export const HeaderAboveSearchSections = (props: TransactionsListSectionsProps) => {
  const { listHeaderComponent: header, searchComponent, searchBackgroundColor } = props;
  // The rows find their places again when the header is another size.
  const [headerHeight, setHeaderHeight] = useState(0);
  const headers = useMemo(
    () => ({
      header,
      search: searchComponent && (
        <Box sx={{ bg: searchBackgroundColor }} styles={{ flexDirection: 'column' }}>
          {searchComponent}
        </Box>
      ),
      onHeaderLayout: setHeaderHeight,
    }),
    [header, searchComponent, searchBackgroundColor],
  );
  return (
    <HeadersContext value={headers}>
      <TransactionRows {...props} extraData={headerHeight} renderScrollComponent={StickySearchScrollView} />
    </HeadersContext>
  );
};
