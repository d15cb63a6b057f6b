import { Box } from '@component-factory/base';
import { useFocusEffect } from '@react-navigation/native';
import { NativeBridgeNavigation } from '@vantor/core/bridges';
import { ContainerWhiteGrow, useLifecycleListener } from '@vantor/core/screen-kit';
import { noop } from 'es-toolkit';
import { useCallback } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { DmmFirebaseActionEventsCreators, DmmFirebaseScreenEventsCreators } from '#analytics/index.ts';
import { ButtonApp } from '#components/button-app/ButtonApp.tsx';
import { EmptyStateBase } from '#components/empty-state/EmptyStateBase.tsx';
import { HeaderBase } from '#components/header/HeaderBase.tsx';
import { GetDmmAction } from '#enums/GetDmmAction.ts';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';
import { DMMActions } from '#state/actions.ts';
import { getAction } from '#state/base/selectors.ts';
import { goToAccounts } from '../leaving/goToAccounts.ts';
import { useHiddenBottomBar } from '../leaving/useHiddenBottomBar.ts';
import { useReturnToDashboard } from '../leaving/useReturnToDashboard.ts';
import { CreateAccountTitleInfo } from './CreateAccountTitleInfo.tsx';

const events = DmmFirebaseActionEventsCreators.setupWithoutAccounts;

const CreateAccountHeader = () => {
  const { goBack } = useDmmNavigation();
  const back = () => {
    events.back();
    goBack();
  };
  const close = () => {
    events.close();
    goToAccounts();
  };
  return <HeaderBase iconLeft onPressLeft={back} iconRight onPressRight={close} />;
};

const CreateAccountButton = () => {
  const { t } = useTranslation();
  const open = () => {
    events.openAccount();
    NativeBridgeNavigation.goToOpenAccountPage().catch(noop);
  };
  return (
    <ButtonApp fixedWidth onPress={open}>
      {t('DMM.createAccount.buttonText')}
    </ButtonApp>
  );
};

/** Whoever comes back from the host may have an account now. */
const useNewAccount = () => {
  const dispatch = useDispatch();
  const reload = () => dispatch(DMMActions.global.getDmmRequest({ showLoading: true }));
  useLifecycleListener({ id: 'Create account', RNWillAppear: reload });
  useReturnToDashboard(useSelector(getAction) !== GetDmmAction.SETUP_NO_ACCOUNTS);
};

/** For customers without an account to analyse: the host opens one. */
export const CreateAccountPage = () => {
  useHiddenBottomBar('Accounts Setup');
  useNewAccount();
  useFocusEffect(useCallback(() => DmmFirebaseScreenEventsCreators.setupWithoutAccounts(), []));
  return (
    <ContainerWhiteGrow>
      <CreateAccountHeader />
      <ScrollView bounces={false} contentContainerStyle={styles.content}>
        <Box styles={styles.message}>
          <Box>
            <EmptyStateBase />
          </Box>
          <CreateAccountTitleInfo />
        </Box>
        <Box sx={{ mb: 's7' }}>
          <CreateAccountButton />
        </Box>
      </ScrollView>
    </ContainerWhiteGrow>
  );
};

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  message: { flexGrow: 1, flexDirection: 'column', justifyContent: 'center' },
});
