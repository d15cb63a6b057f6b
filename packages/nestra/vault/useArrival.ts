import { useNavigation } from '@react-navigation/native';
import { useToast } from '@vantor/core/screen-kit';
import { useEffect, useEffectEvent } from 'react';
import type { NestraPaths } from '#routes/NestraPaths.ts';
import { useNestraRoute } from '#routes/useNestraRoute.ts';
import { useUpdateCurrentVault } from '#vault-changes/useUpdateCurrentVault.ts';

const TOAST_TIME = 3000;

/** Shows what the page before has done: a message, once, and money that has just come in. */
export const useArrival = () => {
  const { toastMessage, animationTransferProps } = useNestraRoute<typeof NestraPaths.NESTRA_MANAGE_GOAL>().params ?? {};
  const navigation = useNavigation();
  const { show } = useToast();
  const updateVault = useUpdateCurrentVault();

  const tell = useEffectEvent((title: string) => {
    show({ title, feedbackStatus: 'success', dismissTimer: TOAST_TIME, progressBar: false });
    navigation.setParams({ toastMessage: undefined });
  });
  useEffect(() => {
    if (toastMessage !== undefined) tell(toastMessage);
  }, [toastMessage]);

  // The balance of before is still there, and rolls to the new one.
  useEffect(() => {
    if (animationTransferProps?.playAnimation) void updateVault();
  }, [animationTransferProps, updateVault]);
};
