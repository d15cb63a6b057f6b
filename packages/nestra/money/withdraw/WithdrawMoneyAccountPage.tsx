import { Box, useCurrencyFormatter } from '@component-factory/base';
import { ContainerWhiteGrow, ContinueButton, Header, KeyboardAwareScrollContainer } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { TransferOperation } from '#enums/TransferOperation.ts';
import { AccountsSelector } from '#money/AccountsSelector.tsx';
import { Locked } from '#money/Locked.tsx';
import { Title } from '#money/Title.tsx';
import { useAccountSections } from '#money/useAccountSections.ts';
import { useChosenSlot } from '#money/useChosenSlot.ts';
import { useTransfer } from '#money/useTransfer.ts';
import { NestraPaths } from '#routes/NestraPaths.ts';
import { useNestraNavigation } from '#routes/useNestraNavigation.ts';
import { useNestraRoute } from '#routes/useNestraRoute.ts';
import { selectSelectedVault } from '#state/selectors.ts';

/** Asks where the money goes that leaves the vault. */
export const WithdrawMoneyAccountPage = () => {
  const { t } = useTranslation();
  const format = useCurrencyFormatter();
  const { navigate, resetToVault } = useNestraNavigation();
  const { withdrawMoney: amount } = useNestraRoute<typeof NestraPaths.NESTRA_OPERATIONS_WITHDRAW_MONEY_ACCOUNT>().params;
  const vault = useSelector(selectSelectedVault);
  const transfer = useTransfer({ operation: TransferOperation.Withdrawal, vaultId: vault?.id });
  const { moneySlots, accounts, vaults, isOpening, isSimulating } = transfer;
  const accountSections = useAccountSections({ accounts, vaults });
  const [destination, chooseDestination] = useChosenSlot(moneySlots);

  const goOn = () => {
    if (!destination || !vault) return;
    void transfer.simulate({ slot: destination, amount }, (transferSimulationInformation) =>
      navigate(NestraPaths.NESTRA_OPERATIONS_WITHDRAW_MONEY_CONFIRMATION, { source: vault, destination, transferSimulationInformation }),
    );
  };
  return (
    <ContainerWhiteGrow>
      <Header headerTitle={t('nestra.operations.account.withdraw.header')} onPressClose={() => resetToVault()} />
      <KeyboardAwareScrollContainer>
        <Locked isLocked={isSimulating}>
          <Title isLarge text={t('nestra.operations.account.withdraw.title', { amount: format(amount) })} />
          <AccountsSelector
            moneySlots={moneySlots}
            accountSections={accountSections}
            isLoading={isOpening}
            onIndexChanged={chooseDestination}
          />
        </Locked>
        <Box styles={{ flexGrow: 1, alignItems: 'flex-end' }}>
          <ContinueButton
            button={{
              testID: 'nestra-withdraw-money-confirm',
              disabled: !destination,
              state: transfer.operationStatus,
              onPress: goOn,
            }}
          />
        </Box>
      </KeyboardAwareScrollContainer>
    </ContainerWhiteGrow>
  );
};
