import { useToast } from '@vantor/core/screen-kit';
import { useMemo, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useDispatch, useSelector } from 'react-redux';
import { NestraFirebaseActionEventsCreators } from '#analytics/index.ts';
import { useSelectedAccountId } from '#components/useSelectedAccountId.ts';
import { getSortedVaultDto, updateSortOrder } from '#records/vaultOrder.ts';
import { type NestraRequests, NestraService } from '#service/index.ts';
import { NestraActions } from '#state/nestraSlice.ts';
import { selectVaults } from '#state/selectors.ts';

type Order = NestraRequests['SortVaults'];

/**
 * The selected account's vaults as the customer has put them in order. An order holds from the drop on and is saved meanwhile, one at a
 * time; of those that wait only the newest goes out. When that one fails, the last saved order is back.
 */
export const useVaultsOrder = () => {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const { show } = useToast();
  const accountId = useSelectedAccountId();
  const saved = useSelector(selectVaults);
  const [wish, setWish] = useState<Order>();
  const newest = useRef<Order>(undefined);

  const order = wish?.accountId === accountId ? wish.vaults : undefined;
  const vaults = useMemo(() => (order ? updateSortOrder(order, saved) : saved), [order, saved]);

  const save = async () => {
    let sent: Order | undefined;
    let isSaved = true;
    while (newest.current && newest.current !== sent) {
      sent = newest.current;
      // oxlint-disable-next-line no-await-in-loop -- one at a time
      isSaved = (await NestraService.sortVaultsOperation(sent)).outcome === 'done';
      if (isSaved) dispatch(NestraActions.updateVaultsOrder(sent));
    }
    newest.current = undefined;
    setWish(undefined);
    if (!isSaved) show({ title: t('nestra.dashboard.orderNotSaved'), feedbackStatus: 'error' });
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
