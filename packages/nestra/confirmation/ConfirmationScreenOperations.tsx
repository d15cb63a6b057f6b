import { ArrowRight } from '@component-factory/icons/aurelle';
import { PlaceholderButton } from '@vantor/core/widgets/gallery-carousel';
import { useTranslation } from 'react-i18next';
import { TransactionType } from '#enums/TransactionType.ts';
import { useNestraNavigation } from '#routes/useNestraNavigation.ts';
import { CardTransfer } from './CardTransfer.tsx';
import { ConfirmationLayout } from './ConfirmationLayout.tsx';
import { ConfirmationScreenOperationsSubTitle, ConfirmationScreenOperationsTitle } from './ConfirmationScreenOperationsTitle.tsx';
import { NestraAuthenticationBlock } from './NestraAuthenticationBlock.tsx';
import { OperationCosts } from './OperationCosts.tsx';
import { toSideText } from './toSideText.ts';
import type { TransferConfirmation } from './types.ts';
import { useBandLook } from './useBandLook.ts';
import { useExecuteTransfer } from './useExecuteTransfer.ts';
import { useImageMoneySlot } from './useImageMoneySlot.ts';

/** Shows what a transfer does, and has the customer authorise it. */
export const ConfirmationScreenOperations = (transfer: TransferConfirmation) => {
  const { isAdd, source, destination, handleOnPressClose } = transfer;
  const { t } = useTranslation();
  const { resetToVault } = useNestraNavigation();
  const { isDark } = useBandLook();
  const { image: sourceImage } = useImageMoneySlot(source);
  const { image: destinationImage } = useImageMoneySlot(destination);
  const { execute, isRunning, information, getReady } = useExecuteTransfer(transfer, { sourceImage, destinationImage });

  const close = handleOnPressClose ?? (() => resetToVault());
  const { headerTitle = t(`nestra.operations.confirmation.${isAdd ? 'add' : 'withdraw'}.header`) } = transfer;
  const balanceAfter = (isAdd ? information.creditVault : information.debitVault)?.balanceAfterTransaction;
  return (
    <ConfirmationLayout
      headerTitle={headerTitle}
      isDark={isDark}
      onPressClose={() => isRunning || close()}
      title={
        <>
          <ConfirmationScreenOperationsTitle amount={information.amount} />
          <ConfirmationScreenOperationsSubTitle goalName={(isAdd ? destination : source).name} amount={balanceAfter} />
        </>
      }
      card={
        <CardTransfer
          icon={ArrowRight.Outline}
          isMoving={isRunning}
          sourceImage={sourceImage}
          sourceText={toSideText(source, information.debitAccount?.accountNumber)}
          isSourceImageRounded={source.isAccount}
          destinationImage={destinationImage}
          destinationText={toSideText(destination, information.creditAccount?.accountNumber)}
          isDestinationImageRounded={destination.isAccount}
        />
      }
    >
      <OperationCosts costs={information.commissions} />
      <NestraAuthenticationBlock
        transactionType={TransactionType.DomesticTransfer}
        transactionAmount={information.amount}
        getReady={getReady}
        onValidate={execute}
        loadingCredententialTypeComponent={<PlaceholderButton confirmationButtonTextSecurity={t('shared.security.confirm')} />}
      />
    </ConfirmationLayout>
  );
};
