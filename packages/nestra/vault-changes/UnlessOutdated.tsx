import { Box } from '@component-factory/base';
import { Loader } from '@component-factory/components';
import { useFocusEffect } from '@react-navigation/native';
import { type ReactNode, useCallback } from 'react';
import { useSelector } from 'react-redux';
import { selectSelectedVault } from '#state/selectors.ts';
import { useUpdateCurrentVault } from './useUpdateCurrentVault.ts';

/** Asks for the selected vault anew whenever the customer comes to what needs it: the question of before may never be answered. */
export const AwaitedVault = () => {
  const updateVault = useUpdateCurrentVault();
  useFocusEffect(useCallback(() => void updateVault(), [updateVault]));
  return (
    <Box styles={{ justifyContent: 'center' }} sx={{ pv: 's7' }}>
      <Loader width={64} height={64} />
    </Box>
  );
};

/** Holds back what the selected vault's latest change may have ended, such as a rule, while the customer goes on before it is read. */
export const UnlessOutdated = ({ children }: { children: ReactNode }) =>
  useSelector(selectSelectedVault)?.renewal === 'late' ? <AwaitedVault /> : children;
