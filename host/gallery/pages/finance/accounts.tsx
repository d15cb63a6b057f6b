import { Box } from '@component-factory/base';
import { AccountsSelector } from '@vantor/dmm/accounts';
import { CycleSelector } from '@vantor/dmm/cycles';
import { AccountsPage } from '@vantor/dmm/setup';
import { StandInNavigation } from '@vantor/core/navigation';

/** The dashboard's choices of cycle and accounts, and the setup's choice of accounts. */
export const Page = () => (
  <StandInNavigation>
    <Box styles={{ flexDirection: 'column', margin: '0 -16px' }}>
      <Box styles={{ justifyContent: 'space-between', margin: 24 }}>
        <CycleSelector />
        <AccountsSelector />
      </Box>
      <Box styles={{ height: 800 }}>
        <AccountsPage />
      </Box>
    </Box>
  </StandInNavigation>
);
