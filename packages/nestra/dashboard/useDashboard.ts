import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { NestraFirebaseScreenEventsCreators } from '#analytics/index.ts';
import { NestraPaths } from '#routes/NestraPaths.ts';
import { useNestraNavigation } from '#routes/useNestraNavigation.ts';
import type { NestraRootState } from '#state/NestraRootState.ts';
import { NestraActions } from '#state/nestraSlice.ts';
import { selectAccountsWithNestra, selectNamedAccount, selectSelectedVault } from '#state/selectors.ts';
import { useRenewal, useRenewedBalances } from '#vault-changes/useRenewal.ts';

const { getCategoriesImagesNamesSuggestionsRequest, getDashboardRequest, updateAccountIdSelected, cleanInitialContext } = NestraActions;

/** Reads the dashboard, and the categories once. */
const useLoadOnFocus = () => {
  const dispatch = useDispatch();
  const store = useStore<NestraRootState>();
  const isFocused = useIsFocused();
  const shownId = useRef<number>(undefined);

  useRenewal(() => {
    const state = store.getState();
    if (!state.appState.nestra.categories) dispatch(getCategoriesImagesNamesSuggestionsRequest());
    const named = selectNamedAccount(state);
    const accounts = selectAccountsWithNestra(state);
    // The host or another page may have selected an account that has no vaults.
    const shown = named?.hasNestra ? named : (accounts.find(({ id }) => id === shownId.current) ?? accounts[0] ?? named);
    if (!shown) return;
    shownId.current = shown.id;
    if (shown !== named) dispatch(updateAccountIdSelected(shown.id));
    dispatch(getDashboardRequest({ accountId: shown.id }));
  });
  useEffect(() => {
    if (isFocused) NestraFirebaseScreenEventsCreators.dashboard();
  }, [isFocused]);
};

/** Opens the vault that the host wants, once. */
const useFollowLink = (isLoaded: boolean) => {
  const dispatch = useDispatch();
  const store = useStore<NestraRootState>();
  const { navigate, canOpen } = useNestraNavigation();
  const isFocused = useIsFocused();
  const hasLink = useSelector(({ appState }: NestraRootState) => appState.nestra.initialContext !== undefined);

  const follow = useEffectEvent(() => {
    const isThere = selectSelectedVault(store.getState()) !== undefined;
    if (isThere && isFocused && canOpen(NestraPaths.NESTRA_MANAGE_GOAL)) navigate(NestraPaths.NESTRA_MANAGE_GOAL);
    dispatch(cleanInitialContext());
  });
  useEffect(() => {
    if (isLoaded && hasLink) follow();
  }, [isLoaded, hasLink]);
};

/** Keeps the dashboard up to date. Answers whether it has been read. */
export const useDashboard = (): boolean => {
  const isLoaded = useSelector(({ appState }: NestraRootState) => appState.nestra.balance !== undefined);
  useLoadOnFocus();
  useRenewedBalances();
  useFollowLink(isLoaded);
  return isLoaded;
};
