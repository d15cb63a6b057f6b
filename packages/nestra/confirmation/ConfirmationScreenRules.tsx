import { ArrowRight, Disconnect } from '@component-factory/icons/aurelle';
import { ContainerWhiteGrow } from '@vantor/core/screen-kit';
import { AccountImageHelper } from '@vantor/core/screen-kit/images';
import { PlaceholderButton } from '@vantor/core/widgets/gallery-carousel';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { TryAgain } from '#components/TryAgain.tsx';
import { TransactionType } from '#enums/TransactionType.ts';
import { useImageVault } from '#images/useImageVault.ts';
import { selectDecideLater, selectSelectedAccount, selectSelectedVault } from '#state/selectors.ts';
import { CardTransfer } from './CardTransfer.tsx';
import { ConfirmationContainer } from './ConfirmationContainer.tsx';
import { ConfirmationLayout } from './ConfirmationLayout.tsx';
import { ConfirmationScreenRulesSubTitle, ConfirmationScreenRulesTitle } from './ConfirmationScreenRulesTitle.tsx';
import { NestraAuthenticationBlock } from './NestraAuthenticationBlock.tsx';
import { OperationCosts } from './OperationCosts.tsx';
import { Tip } from './Tip.tsx';
import { toSideText } from './toSideText.ts';
import type { RuleConfirmation } from './types.ts';

const { CancelScheduleTransfer, ScheduleTransfer } = TransactionType;

/** The vault of the rule, also when the rule is still to create it. */
const useDestination = (decideLaterName?: string) => {
  const vault = useSelector(selectSelectedVault);
  const unknownGoal = useSelector(selectDecideLater);
  const isNew = decideLaterName !== undefined;
  const { image } = useImageVault((!isNew && vault?.image) || unknownGoal?.image);
  return { image, name: isNew ? decideLaterName : vault?.name };
};

/** Shows a rule that is made, changed or deleted, and has the customer authorise it. */
export const ConfirmationScreenRules = ({
  transactionType,
  headerTitle,
  simulation,
  showPlaceholderButton = false,
  handleValidateAndDoTransfer,
  handleClose,
  ...rule
}: RuleConfirmation) => {
  const { t } = useTranslation();
  const account = useSelector(selectSelectedAccount);
  const destination = useDestination(rule.decideLaterName);
  const isNew = transactionType === ScheduleTransfer;
  const isDeleted = transactionType === CancelScheduleTransfer;
  const isWaiting = showPlaceholderButton || (isNew && !simulation?.simulationInfo);
  const page = (
    <ConfirmationLayout
      headerTitle={headerTitle}
      onPressClose={handleClose}
      title={
        <>
          <ConfirmationScreenRulesTitle {...rule} transactionType={transactionType} />
          {isNew && <ConfirmationScreenRulesSubTitle date={rule.date} />}
        </>
      }
      card={
        <CardTransfer
          icon={isDeleted ? Disconnect.Outline : ArrowRight.Outline}
          sourceImage={AccountImageHelper.getImage(account)}
          sourceText={account && toSideText(account, account.accountNumber)}
          isSourceImageRounded
          destinationImage={destination.image}
          destinationText={destination.name}
        />
      }
      tip={!isDeleted && <Tip />}
    >
      <OperationCosts costs={simulation?.simulationInfo?.commissions} />
      {simulation?.hasFailed ? (
        <TryAgain onPress={simulation.retry} />
      ) : (
        <NestraAuthenticationBlock
          transactionType={transactionType}
          transactionAmount={rule.amount}
          getReady={simulation?.getReady}
          showPlaceholderButton={isWaiting}
          onValidate={handleValidateAndDoTransfer}
          loadingCredententialTypeComponent={<PlaceholderButton confirmationButtonTextSecurity={t('shared.security.confirm')} />}
        />
      )}
    </ConfirmationLayout>
  );
  // A goal that is told later begins as its single transfer does.
  if (rule.decideLaterName !== undefined) return <ConfirmationContainer>{page}</ConfirmationContainer>;
  return <ContainerWhiteGrow disableSafeAreaBottom>{page}</ContainerWhiteGrow>;
};
