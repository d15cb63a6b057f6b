import { Box } from '@component-factory/base';
import { DmmNavigationContext, inertNavigation } from '@vantor/dmm/navigation';
import { TransactionsListData } from '@vantor/dmm/transactions';
import { TransactionsSearchIds } from '../../../../packages/dmm/enums/TransactionsSearchIds.ts';

/** The latest transactions of the cycle, with the way to all of them. */
export const Page = () => (
  <DmmNavigationContext value={inertNavigation}>
    <Box styles={{ flexDirection: 'column', margin: '0 -16px' }}>
      <TransactionsListData
        dataProps={{ searchId: TransactionsSearchIds.DashboardTransactions, cycleType: 'selected', filters: { limit: 40 } }}
        listProps={{ preview: true, disableScroll: true, initialFiltersForFullPage: {}, externalEmptyState: 'None' }}
      />
    </Box>
  </DmmNavigationContext>
);
