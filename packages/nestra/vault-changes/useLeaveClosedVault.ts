import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { useNestraNavigation } from '#routes/useNestraNavigation.ts';
import { selectSelectedVault } from '#state/selectors.ts';

/** Leads back to the dashboard when the selected vault turns out to be closed, such as on another device. */
export const useLeaveClosedVault = (): void => {
  const { goToDashboard } = useNestraNavigation();
  const isFocused = useIsFocused();
  const isClosed = useSelector(selectSelectedVault) === undefined;
  useEffect(() => {
    if (isClosed && isFocused) goToDashboard();
  }, [isClosed, isFocused, goToDashboard]);
};
