import { Box } from '@component-factory/base';
import { useFocusEffect } from '@react-navigation/native';
import { NativeBridgeNavigation } from '@vantor/core/bridges';
import {
  ContainerWhiteGrow,
  ContinueButton,
  ConvertPxToNumber,
  type DrawerHandle,
  Header,
  useDesignSystemTheme,
  withMultiApp,
} from '@vantor/core/screen-kit';
import { selectPrivacyMode } from '@vantor/core/state';
import { noop } from 'es-toolkit';
import { useCallback, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { AccountsSliderWithDrawer } from '#accounts/AccountsSliderWithDrawer.tsx';
import { hasValidData } from '#accounts/hasValidData.ts';
import { useValidation } from '#accounts/useValidation.ts';
import { NestraFirebaseActionEventsCreators, NestraFirebaseScreenEventsCreators } from '#analytics/index.ts';
import { TryAgain } from '#components/TryAgain.tsx';
import { NestraPaths } from '#routes/NestraPaths.ts';
import { useNestraNavigation } from '#routes/useNestraNavigation.ts';
import { NestraActions } from '#state/nestraSlice.ts';
import { useAccountsInOrder } from './useAccountsInOrder.ts';
import { ValidateAccountsAlerts } from './ValidateAccountsAlerts.tsx';
import { ValidateAccountsHelpMessage } from './ValidateAccountsHelpMessage.tsx';
import { ValidateAccountsTitle } from './ValidateAccountsTitle.tsx';

interface ValidateAccountsCoreProps {
  headerTitle?: string;
  /** Says why one more account has to be linked. */
  showHelpMessage?: boolean;
  titleMarginTop?: number;
}

const ValidateAccountsCore = ({ headerTitle, showHelpMessage = false, titleMarginTop }: ValidateAccountsCoreProps) => {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const { navigate, goToDashboard } = useNestraNavigation();
  const privacy = useSelector(selectPrivacyMode);
  const accounts = useAccountsInOrder();
  const [index, setIndex] = useState(0);
  const drawer = useRef<DrawerHandle>(null);
  const account = accounts[index];
  const firstId = accounts[0]?.id;
  const retry = useValidation(account);

  // A choice holds for the pages that follow; who comes back starts as before.
  useFocusEffect(
    useCallback(() => {
      NestraFirebaseScreenEventsCreators.startChooseAccount();
      if (firstId !== undefined) dispatch(NestraActions.updateAccountIdSelected(firstId));
    }, [dispatch, firstId]),
  );

  const close = () => {
    if (accounts.some(({ hasNestra }) => hasNestra)) goToDashboard();
    else NativeBridgeNavigation.goToAccountsTab().catch(noop); // told on the console already
  };
  const goOn = () => {
    if (!account) return;
    NestraFirebaseActionEventsCreators.startChooseAccount.chooseAccount();
    dispatch(NestraActions.updateAccountIdSelected(account.id));
    if (account.hasNestra) goToDashboard();
    else navigate(NestraPaths.NESTRA_TERMS_AND_CONDITIONS);
  };
  const hasNestra = account?.hasNestra === true;
  const label = t(hasNestra ? 'nestra.onboarding.accounts.validate.alreadySubscribedButton' : 'nestra.continueButton');
  return (
    <ContainerWhiteGrow>
      <Header headerTitle={headerTitle} onPressClose={close} />
      <ScrollView contentContainerStyle={{ flexGrow: 1 }}>
        <Box styles={{ flexDirection: 'column', marginTop: titleMarginTop }}>
          <ValidateAccountsTitle count={accounts.length} />
          <Box styles={{ flexDirection: 'column', height: 120 }} sx={{ mb: 's7' }}>
            <AccountsSliderWithDrawer refAccountsDrawer={drawer} accounts={accounts} privacy={privacy} handleChangeAccount={setIndex} />
          </Box>
          {account && <ValidateAccountsAlerts account={account} />}
          {retry && !account?.hasNestra && <TryAgain onPress={retry} />}
        </Box>
        <Box styles={{ flexGrow: 1, flexDirection: 'column', justifyContent: 'flex-end', alignItems: 'center' }}>
          {showHelpMessage && accounts.length > 1 && <ValidateAccountsHelpMessage />}
          <ContinueButton button={{ children: label, disabled: !hasNestra && !hasValidData(account), onPress: goOn }} />
        </Box>
      </ScrollView>
    </ContainerWhiteGrow>
  );
};

const ValidateAccountsQx = () => {
  const { t } = useTranslation();
  const { spacing } = useDesignSystemTheme();
  return <ValidateAccountsCore headerTitle={t('nestra.nestra')} titleMarginTop={ConvertPxToNumber(spacing.s8)} />;
};

/** Where the customer chooses the account that gets vaults. */
export const ValidateAccountsPage = withMultiApp<object>({ tvq: ValidateAccountsCore, qx: ValidateAccountsQx });
