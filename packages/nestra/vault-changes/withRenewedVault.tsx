import { ContainerWhiteGrow, Header } from '@vantor/core/screen-kit';
import { type ComponentType, useState } from 'react';
import { useSelector } from 'react-redux';
import { selectSelectedVault } from '#state/selectors.ts';
import { AwaitedVault } from './UnlessOutdated.tsx';
import { useLeaveClosedVault } from './useLeaveClosedVault.ts';

const WaitingPage = () => (
  <ContainerWhiteGrow>
    <Header />
    <AwaitedVault />
  </ContainerWhiteGrow>
);

/** A form that changes the selected vault opens once the vault's latest change is known: it would write back what was there before. */
export const withRenewedVault = (Form: ComponentType): ComponentType => {
  const RenewedForm = () => {
    const isOld = useSelector(selectSelectedVault)?.renewal !== undefined;
    const [isOpen, setIsOpen] = useState(!isOld);
    if (!isOld && !isOpen) setIsOpen(true);
    useLeaveClosedVault();
    return isOpen ? <Form /> : <WaitingPage />;
  };
  return RenewedForm;
};
