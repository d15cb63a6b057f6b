import { Box, Platform, UNREACHABLE } from '@component-factory/base';
import { Loader } from '@component-factory/components';
import { useFocusEffect } from '@react-navigation/native';
import { NativeBridgeBottomBar } from '@vantor/core/bridges';
import { createMultiAppHook, useLifecycleListener, useModalContext } from '@vantor/core/screen-kit';
import { useCallback, useEffect, useEffectEvent, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { DmmFirebaseActionEventsCreators, DmmFirebaseScreenEventsCreators } from '#analytics/index.ts';
import { HeaderBase } from '#components/header/HeaderBase.tsx';
import { RecalculateOverlay } from '#components/recalculation/RecalculateOverlay.tsx';
import { isOpen, isRunning } from '#components/recalculation/RequestStateSideEffects.ts';
import { useLeaveGuard } from '#components/recalculation/useLeaveGuard.ts';
import { RequestState } from '#constants/RequestState.ts';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';
import { getAccountsRequestState, getIsOicActive } from '#state/accounts/selectors.ts';
import { DMMActions } from '#state/actions.ts';
import { useAccountsEditingContext } from '../editing/AccountsEditingContext.tsx';
import { AccountsList } from '../list/AccountsList.tsx';
import { AccountsTitleInfo } from '../list/AccountsTitleInfo.tsx';
import { useOpenBankingConsents } from '../list/useOpenBankingConsents.ts';
import { AccountsSettingsFooter } from './AccountsSettingsFooter.tsx';
import { Disclaimers } from './Disclaimers.tsx';
import { useSaveAccounts } from './useSaveAccounts.ts';

const events = DmmFirebaseActionEventsCreators.settingsSelectAccounts;

/** An iPhone's host brings its bottom bar back with the module. */
const useHideBottomBarTvq = () =>
  useLifecycleListener({ id: 'Accounts', RNWillAppear: Platform.is('ios') ? NativeBridgeBottomBar.hideNativeBottomBar : undefined });
const useHideBottomBar = createMultiAppHook({ tvq: useHideBottomBarTvq, qx: () => undefined });

/** Tells that the accounts couldn't be read, and reads them once more; when that fails, too, the page closes. */
const useAccountsFailure = (hasFailed: boolean) => {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const { goBack } = useDmmNavigation();
  const wasReadAgain = useRef(false);
  const { openModalError } = useModalContext();
  const tell = useEffectEvent(() => {
    DmmFirebaseScreenEventsCreators.errorInSettingsAccounts();
    openModalError(t('DMM.errorModal.gettingAccounts.title'), t('DMM.errorModal.gettingAccounts.button'), () => {
      DmmFirebaseScreenEventsCreators.genericError();
      if (wasReadAgain.current) {
        goBack();
        return;
      }
      wasReadAgain.current = true;
      dispatch(DMMActions.accounts.getAccountsRequest());
    });
  });
  useEffect(() => {
    if (hasFailed) tell();
  }, [hasFailed]);
};

const Lists = () => {
  const { t } = useTranslation();
  const isOicActive = useSelector(getIsOicActive);
  const { addBank } = useOpenBankingConsents();
  return (
    <Box styles={{ flexDirection: 'column' }} sx={{ gap: 's8' }}>
      <AccountsList listHeaderTitle={t('DMM.settingsAccounts.title')} />
      {isOicActive && <AccountsList isOpenBanking listHeaderTitle={t('DMM.settingsAccounts.openBankTitle')} onAddBank={addBank} />}
      <Disclaimers />
    </Box>
  );
};

/** The accounts that are analysed, to choose others. */
export const AccountsSettingsContent = () => {
  const { t } = useTranslation();
  const { goBack } = useDmmNavigation();
  const requestState = useSelector(getAccountsRequestState);
  const wereEdited = useAccountsEditingContext(({ wereAccountsEdited = false }) => wereAccountsEdited);
  const hasSelected = useAccountsEditingContext(({ localSelectedAccountsIds = [] }) => localSelectedAccountsIds.length > 0);
  const { status, save } = useSaveAccounts();
  const canSave = wereEdited && hasSelected;

  useHideBottomBar();
  useAccountsFailure(requestState === RequestState.ERROR);
  useFocusEffect(useCallback(() => DmmFirebaseScreenEventsCreators.settingsSelectAccounts(), []));
  useLeaveGuard({
    isOn: wereEdited && isOpen(status),
    title: t('DMM.settingsAccounts.exitModal.title'),
    onStay: events.modalGoBack,
    onLeave: events.modalContinue,
  });
  const leave = () => {
    events.back();
    goBack();
  };
  return (
    <>
      <RecalculateOverlay status={status} />
      <View style={styles.header}>
        <HeaderBase title={t('DMM.accounts.titleHeader')} iconLeft onPressLeft={leave} />
      </View>
      <View {...(isRunning(status) && UNREACHABLE)} style={styles.choice}>
        <ScrollView contentContainerStyle={[styles.content, canSave && styles.aboveButton]}>
          <AccountsTitleInfo onPress={events.tooltip} />
          {requestState === RequestState.SUCCESS && <Lists />}
          {requestState === RequestState.LOADING && <Loader width={100} height={100} containerProps={{ flexGrow: 1 }} />}
        </ScrollView>
      </View>
      {canSave && <AccountsSettingsFooter isDisabled={isRunning(status)} onSave={save} />}
    </>
  );
};

const styles = StyleSheet.create({
  header: { zIndex: 2 }, // above the overlay: there is always a way back
  choice: { flex: 1 },
  content: { flexGrow: 1, paddingBottom: 24 },
  aboveButton: { paddingBottom: 112 },
});
