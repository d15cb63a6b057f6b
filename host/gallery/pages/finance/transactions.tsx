import { Box } from '@component-factory/base';
import { StandInNavigation } from '@vantor/core/navigation';
import { TransactionsListData } from '@vantor/dmm/transactions';
import { TransactionsSearchIds } from '@vantor/dmm/enums/TransactionsSearchIds.ts';

/** The latest transactions of the cycle, with the way to all of them. */
export const Page = () => (
  <StandInNavigation>
    <Box styles={{ flexDirection: 'column', margin: '0 -16px' }}>
      <TransactionsListData
        dataProps={{ searchId: TransactionsSearchIds.DashboardTransactions, cycleType: 'selected', filters: { limit: 40 } }}
        listProps={{ preview: true, disableScroll: true, initialFiltersForFullPage: {}, externalEmptyState: 'None' }}
      />
    </Box>
  </StandInNavigation>
);
