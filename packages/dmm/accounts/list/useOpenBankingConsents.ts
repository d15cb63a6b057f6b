import { useHandler } from '@component-factory/base';
import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { createSelector } from '@reduxjs/toolkit';
import { NativeBridgeNavigation } from '@vantor/core/bridges';
import { describeFailure } from '@vantor/core/effects';
import { useLifecycleListener, useToast } from '@vantor/core/screen-kit';
import { noop, partition } from 'es-toolkit';
import { useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useDispatch, useSelector } from 'react-redux';
import { ToastStatus } from '#constants/ToastStatus.ts';
import { DmmOpenBankingAccountStatus } from '#enums/DmmOpenBankingAccountStatus.ts';
import { addAccountImages } from '#service/addAccountImages.ts';
import { DMMService } from '#service/DMMService.ts';
import { getOpenBankingAccounts } from '#state/accounts/selectors.ts';
import { DMMActions } from '#state/actions.ts';
import { useAccountsEditingContext } from '../editing/AccountsEditingContext.tsx';

const { Active, Loading } = DmmOpenBankingAccountStatus;
const { activateOpenBankingAccounts, getAccountsSuccess } = DMMActions.accounts;

/** Milliseconds between two looks at the consents that are being given. */
const INTERVAL = 3000;
const NEVER = Infinity;
const SHOWN_FOR = 3000;

/** Those that are being given. */
const selectPendingConsents = createSelector([getOpenBankingAccounts], ({ normalizedAccounts }) =>
  Object.values(normalizedAccounts.data).flatMap(({ id: accountId, consentId, status }) =>
    status === Loading && consentId ? [{ accountId, consentId }] : [],
  ),
);

/** Keeps the accounts up to date while a page is in front, and follows the consents that the customer gives in the host's screens. */
export const useOpenBankingConsents = () => {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const { show } = useToast();
  const isFocused = useIsFocused();
  const addAccount = useAccountsEditingContext((value) => value.addAccount);
  const pending = useSelector(selectPendingConsents);
  const [nextLook, setNextLook] = useState(0);
  const renewed = useRef(new Set<string>());
  const hasAdded = useRef(false);

  /** The service may still say of a renewed consent that it is being given. */
  const reload = useHandler(async (renewedIds: string[] = []) => {
    try {
      const reply = await DMMService.getAccounts();
      dispatch(getAccountsSuccess({ payload: await addAccountImages(reply.payload) }));
      dispatch(activateOpenBankingAccounts(renewedIds));
    } catch (error) {
      console.log('The accounts stay as they were', describeFailure(error));
    }
  });
  const tell = (count: number) => {
    const title = t(count > 1 ? 'DMM.settingsAccounts.renewToasts' : 'DMM.settingsAccounts.renewToast');
    show({ title, feedbackStatus: ToastStatus.SUCCESS, dismissTimer: SHOWN_FOR });
  };
  const check = useHandler(async () => {
    const { payload } = await DMMService.getOpenBankingAccountStatus({ consentAccountIds: pending });
    const [running, ended] = partition(payload.openBankingAccountStatuses, ({ status }) => status === Loading);
    running.forEach(({ accountId }) => renewed.current.delete(accountId));
    if (ended.length === 0) return;
    const renewedIds = ended.filter(({ status }) => status === Active).map(({ accountId }) => accountId);
    const newIds = renewedIds.filter((accountId) => !renewed.current.has(accountId));
    newIds.forEach((accountId) => renewed.current.add(accountId));
    if (hasAdded.current) newIds.forEach((accountId) => addAccount?.(accountId));
    await reload(renewedIds);
    if (newIds.length > 0) tell(newIds.length);
  });

  useFocusEffect(useHandler(() => void reload()));
  useLifecycleListener({ id: 'AccountsList', RNWillAppear: () => void reload() });
  const isFollowing = isFocused && pending.length > 0;
  useEffect(() => {
    if (!isFollowing || nextLook === NEVER) return undefined;
    const look = async () => {
      setNextLook(NEVER); // until this one has ended
      await check().catch((error) => console.log('error on getOpenBankingAccountStatus', describeFailure(error)));
      setNextLook(Date.now() + INTERVAL);
    };
    const timer = setTimeout(look, Math.max(nextLook - Date.now(), 0));
    return () => clearTimeout(timer);
  }, [isFollowing, nextLook, check]);

  /** Opens the host's screens for accounts at other banks. What comes of it is analysed, too. */
  const addBank = () => {
    hasAdded.current = true;
    NativeBridgeNavigation.goToAccountAggregation({ context: 'dmm' }).catch(noop);
  };
  return { addBank };
};
