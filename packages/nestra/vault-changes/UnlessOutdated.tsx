import { Box } from '@component-factory/base';
import { Loader } from '@component-factory/components';
import type { ReactNode } from 'react';
import { useSelector } from 'react-redux';
import { selectSelectedVault } from '#state/selectors.ts';

export const AwaitedVault = () => (
  <Box styles={{ justifyContent: 'center' }} sx={{ pv: 's7' }}>
    <Loader width={64} height={64} />
  </Box>
);

/** Holds back what the selected vault's latest change may have ended, such as a rule, while the customer goes on before it is read. */
export const UnlessOutdated = ({ children }: { children: ReactNode }) =>
  useSelector(selectSelectedVault)?.renewal === 'late' ? <AwaitedVault /> : children;
