import { Box } from '@component-factory/base';
import { escapeMarkup, type InputFieldHandle } from '@component-factory/components';
import { useFocusEffect } from '@react-navigation/native';
import { ContainerWhiteGrow, ContinueButton, Header, KeyboardAwareScrollContainer } from '@vantor/core/screen-kit';
import { round } from 'es-toolkit';
import { useCallback, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { Keyboard } from 'react-native';
import { useSelector } from 'react-redux';
import { EventLabelAddMoneyType, NestraFirebaseActionEventsCreators, NestraFirebaseScreenEventsCreators } from '#analytics/index.ts';
import { MAX_LENGTH_DECIMAL } from '#constants/formLimits.ts';
import { TransferOperation } from '#enums/TransferOperation.ts';
import { AmountBlock } from '#fields/index.ts';
import { AddMoneyAccountsSelector } from '#money/AccountsSelector.tsx';
import { Locked } from '#money/Locked.tsx';
import { hasEnoughBalance } from '#money/slots.ts';
import { Title } from '#money/Title.tsx';
import { useAccountSections } from '#money/useAccountSections.ts';
import { useChosenSlot } from '#money/useChosenSlot.ts';
import { useInterestQuestion } from '#money/useInterestQuestion.ts';
import { useTransfer } from '#money/useTransfer.ts';
import { NestraPaths } from '#routes/NestraPaths.ts';
import { useNestraNavigation } from '#routes/useNestraNavigation.ts';
import { useNestraRoute } from '#routes/useNestraRoute.ts';
import { selectSelectedVault } from '#state/selectors.ts';
import { AmountSelector } from './AmountSelector.tsx';
import { useAmount } from './useAmount.ts';
import { useClosing } from './useClosing.ts';

/** The button shows that it has worked. */
const PAUSE = 750;

/** Asks how much money goes into the vault, and where it comes from. */
export const AddMoneyAmountPage = () => {
  const { t } = useTranslation();
  const { navigate } = useNestraNavigation();
  const askAboutInterest = useInterestQuestion();
  const { amount: proposed = 0 } = useNestraRoute<typeof NestraPaths.NESTRA_OPERATIONS_ADD_MONEY_AMOUNT>().params ?? {};
  const vault = useSelector(selectSelectedVault);
  const field = useRef<InputFieldHandle>(null);
  const close = useClosing(field);
  useFocusEffect(useCallback(() => NestraFirebaseScreenEventsCreators.addMoneyAmount(), []));

  const transfer = useTransfer({ operation: TransferOperation.Deposit, vaultId: vault?.id, pause: PAUSE });
  const { moneySlots, accounts, vaults, isOpening, isSimulating } = transfer;
  const accountSections = useAccountSections({ accounts, vaults, selectedVault: vault });
  const [source, chooseSource] = useChosenSlot(moneySlots);
  const { amount, onChangeAmount, chips } = useAmount(round(proposed, MAX_LENGTH_DECIMAL), source);

  const isEnough = !source || hasEnoughBalance(amount, source);
  const confirm = () => {
    if (!source || !vault) return;
    void transfer.simulate({ slot: source, amount }, (transferSimulationInformation) =>
      navigate(NestraPaths.NESTRA_OPERATIONS_ADD_MONEY_CONFIRMATION, { source, destination: vault, transferSimulationInformation }),
    );
  };
  const goOn = () => {
    Keyboard.dismiss();
    const { SUGGESTION, ADD } = EventLabelAddMoneyType;
    NestraFirebaseActionEventsCreators.addMoneyAmount.continue(chips.indexSelected < 0 ? ADD : SUGGESTION);
    if (isEnough) confirm();
    else askAboutInterest(confirm);
  };
  return (
    <ContainerWhiteGrow>
      <Header noBack headerTitle={t('nestra.operations.amount.add.header')} onPressClose={close} />
      <KeyboardAwareScrollContainer>
        <Locked isLocked={isSimulating}>
          <Title text={t('nestra.operations.amount.add.title', { goalName: vault && escapeMarkup(vault.name) })} />
          <AddMoneyAccountsSelector
            moneySlots={moneySlots}
            accountSections={accountSections}
            isLoading={isOpening}
            onIndexChanged={chooseSource}
          />
          {source && (
            <Box styles={{ flexDirection: 'column' }} sx={{ pt: 's7' }}>
              <AmountBlock
                ref={field}
                testID="nestra-add-money-input"
                name={t('nestra.amount')}
                decimals={MAX_LENGTH_DECIMAL}
                spaceBetween
                editable={!isSimulating}
                amount={amount}
                onChangeAmount={onChangeAmount}
                errorMessage={isEnough ? undefined : [t('nestra.operations.inputError')]}
              />
              <AmountSelector {...chips} />
            </Box>
          )}
        </Locked>
        <Box styles={{ flexGrow: 1, alignItems: 'flex-end' }}>
          <ContinueButton
            button={{
              testID: 'nestra-add-money-continue',
              disabled: !source || amount <= 0 || !(isEnough || source.isAccount),
              state: transfer.operationStatus,
              onPress: goOn,
            }}
          />
        </Box>
      </KeyboardAwareScrollContainer>
    </ContainerWhiteGrow>
  );
};
