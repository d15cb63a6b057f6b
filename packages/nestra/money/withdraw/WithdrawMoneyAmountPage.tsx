import { Box, useScreenDimensions } from '@component-factory/base';
import { ComposableTypography, escapeMarkup } from '@component-factory/components';
import { useFocusEffect } from '@react-navigation/native';
import { ContainerWhiteGrow, ContinueButton, createLook, Header, KeyboardAwareScrollContainer } from '@vantor/core/screen-kit';
import { useCallback, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Keyboard } from 'react-native';
import { useSelector } from 'react-redux';
import { NestraFirebaseActionEventsCreators, NestraFirebaseScreenEventsCreators } from '#analytics/index.ts';
import { useAmountText } from '#components/useAmountText.ts';
import { MAX_LENGTH_DECIMAL } from '#constants/formLimits.ts';
import { AmountBlock } from '#fields/index.ts';
import { hasEnoughBalance } from '#money/slots.ts';
import { Title } from '#money/Title.tsx';
import type { Vault } from '#records/types.ts';
import { NestraPaths } from '#routes/NestraPaths.ts';
import { useNestraNavigation } from '#routes/useNestraNavigation.ts';
import { selectSelectedVault } from '#state/selectors.ts';
import { useLeaveClosedVault } from '#vault-changes/useLeaveClosedVault.ts';

const useLook = createLook({
  tvq: { plain: 'microcopy-100-02', bold: 'microcopy-100-08' },
  qx: { plain: 'microcopy-100-01', bold: 'microcopy-100-02' },
} as const);

/** What the vault can give. */
const Available = ({ balance }: Pick<Vault, 'balance'>) => {
  const { t } = useTranslation();
  const toText = useAmountText();
  const { plain, bold } = useLook();
  return (
    <ComposableTypography
      text={t('nestra.operations.amount.withdraw.defaultBottomText', { sourceVaultBalance: toText(balance) })}
      baseProps={{ appearance: plain, colorToken: 'secondary-light' }}
      tags={{ b: { appearance: bold, colorToken: 'secondary-light' } }}
    />
  );
};

/** Asks how much money leaves the vault. */
export const WithdrawMoneyAmountPage = () => {
  const { t } = useTranslation();
  const { navigate, goBack } = useNestraNavigation();
  const { height } = useScreenDimensions();
  const vault = useSelector(selectSelectedVault);
  const [withdrawMoney, setWithdrawMoney] = useState(0);
  useFocusEffect(useCallback(() => NestraFirebaseScreenEventsCreators.withdrawAmount(), []));
  useLeaveClosedVault();
  if (!vault) return null;

  const isEnough = hasEnoughBalance(withdrawMoney, vault);
  const goOn = () => {
    Keyboard.dismiss();
    NestraFirebaseActionEventsCreators.withdrawAmount.continue(String(withdrawMoney));
    navigate(NestraPaths.NESTRA_OPERATIONS_WITHDRAW_MONEY_ACCOUNT, { withdrawMoney });
  };
  return (
    <ContainerWhiteGrow>
      <Header noBack headerTitle={t('nestra.operations.amount.withdraw.header')} onPressClose={goBack} />
      <KeyboardAwareScrollContainer>
        <Box styles={{ flexDirection: 'column', flexGrow: 1, justifyContent: 'space-between', paddingBottom: height / 4 }}>
          <Title text={t('nestra.operations.amount.withdraw.title', { goalName: escapeMarkup(vault.name) })} />
          <AmountBlock
            testID="nestra-withdraw-money-input"
            name={t('nestra.amount')}
            native={{ autoFocus: true }}
            decimals={MAX_LENGTH_DECIMAL}
            amount={withdrawMoney}
            onChangeAmount={setWithdrawMoney}
            infoMessage={isEnough ? [<Available key="available" balance={vault.balance} />] : undefined}
            errorMessage={isEnough ? undefined : [t('nestra.operations.inputError')]}
          />
        </Box>
        <ContinueButton button={{ testID: 'nestra-withdraw-money-continue', disabled: withdrawMoney <= 0 || !isEnough, onPress: goOn }} />
      </KeyboardAwareScrollContainer>
    </ContainerWhiteGrow>
  );
};
