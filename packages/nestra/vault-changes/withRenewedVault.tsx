import { ContainerWhiteGrow, Header } from '@vantor/core/screen-kit';
import { type ComponentType, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { TryAgain } from '#components/TryAgain.tsx';
import { useSelectedAccountId } from '#components/useSelectedAccountId.ts';
import { NestraActions } from '#state/nestraSlice.ts';
import { selectSelectedVault } from '#state/selectors.ts';
import { AwaitedVault } from './UnlessOutdated.tsx';
import { useLeaveClosedVault } from './useLeaveClosedVault.ts';
import { useRenewal } from './useRenewal.ts';

/** A form that changes the selected vault opens once that is read: it would write back what was there before another device’s change. */
export const withRenewedVault = (Form: ComponentType): ComponentType => {
  const RenewedForm = () => {
    const dispatch = useDispatch();
    const accountId = useSelectedAccountId();
    const vault = useSelector(selectSelectedVault);
    const vaultId = vault?.id;
    const [isTried, setIsTried] = useState(false);
    const [isOpen, setIsOpen] = useState(false);
    const read = () => {
      if (vaultId === undefined) return;
      dispatch(NestraActions.getVaultRequest({ accountId, vaultId }, { isMereCheck: true, onTried: () => setIsTried(true) }));
      setIsTried(false);
    };
    useRenewal(read, vaultId);
    useLeaveClosedVault();

    // Once it is open, a later reading changes only what the customer has left alone.
    if (isTried && vault && !vault.renewal && !isOpen) setIsOpen(true);
    if (isOpen) return <Form />;
    return (
      <ContainerWhiteGrow>
        <Header />
        {isTried ? <TryAgain onPress={read} /> : <AwaitedVault />}
      </ContainerWhiteGrow>
    );
  };
  return RenewedForm;
};
