import { Box } from '@component-factory/base';
import { AccountsSelector } from '#accounts/filter/AccountsSelector.tsx';
import { CycleSelector } from '#cycles/selector/CycleSelector.tsx';

/** The cycle and the accounts that the dashboard is about. On a narrow screen they may take two lines. */
export const Selectors = () => (
  <Box
    styles={{ alignItems: 'center', alignContent: 'center', justifyContent: 'space-between', flexWrap: 'wrap', minHeight: 40 }}
    sx={{ ph: 's7' }}
  >
    <CycleSelector />
    <AccountsSelector />
  </Box>
);
