import { useToast } from '@vantor/core/screen-kit';
import { useMemo, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { NestraFirebaseActionEventsCreators } from '#analytics/index.ts';
import { useSelectedAccountId } from '#components/useSelectedAccountId.ts';
import { getSortedVaultDto, updateSortOrder } from '#records/vaultOrder.ts';
import { type NestraRequests, NestraService } from '#service/index.ts';
import type { NestraRootState } from '#state/NestraRootState.ts';
import { NestraActions } from '#state/nestraSlice.ts';
import { selectNamedAccount, selectVaults } from '#state/selectors.ts';

type Order = NestraRequests['SortVaults'];

/**
 * The selected account's vaults as the customer has put them in order. An order is an optimistic update: it holds from the drop on and is
 * saved meanwhile, one at a time; of those that wait only the newest goes out. When that one is refused, the last saved order is back;
 * without an answer it holds until the dashboard is read again.
 */
export const useVaultsOrder = () => {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const store = useStore<NestraRootState>();
  const { show } = useToast();
  const accountId = useSelectedAccountId();
  const saved = useSelector(selectVaults);
  const [wish, setWish] = useState<Order>();
  const newest = useRef<Order>(undefined);

  const order = wish?.accountId === accountId ? wish.vaults : undefined;
  const vaults = useMemo(() => (order ? updateSortOrder(order, saved) : saved), [order, saved]);

  /** Unless the customer has gone on to another account. */
  const readAgain = (changedId: number) => {
    const isShown = selectNamedAccount(store.getState())?.id === changedId;
    if (isShown) dispatch(NestraActions.getDashboardRequest({ accountId: changedId }));
  };
  const save = async () => {
    let sent: Order | undefined;
    let isRefused = false;
    while (newest.current && newest.current !== sent) {
      sent = newest.current;
      // oxlint-disable-next-line no-await-in-loop -- one at a time
      const { outcome } = await NestraService.sortVaultsOperation(sent);
      isRefused = outcome === 'refused';
      if (!isRefused) dispatch(NestraActions.updateVaultsOrder(sent));
      if (outcome === 'unknown') readAgain(sent.accountId);
    }
    newest.current = undefined;
    setWish(undefined);
    if (isRefused) show({ title: t('nestra.dashboard.orderNotSaved'), feedbackStatus: 'error' });
  };

  /** Takes the vaults' ids in their new order. */
  const sort = (keys: readonly string[]) => {
    if (vaults.every(({ id }, index) => keys[index] === String(id))) return;
    NestraFirebaseActionEventsCreators.dashboard.organize();
    const isSaving = newest.current !== undefined;
    newest.current = { accountId, vaults: getSortedVaultDto(keys) };
    setWish(newest.current);
    if (!isSaving) void save();
  };
  return { vaults, sort };
};
