import { difference, xor } from 'es-toolkit';
import { useMemo, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { getAccountsFilteredSelected, selectVisibleAccountsByCycle } from '#state/accounts/selectors.ts';
import { DMMActions } from '#state/actions.ts';

const { accounts, global } = DMMActions;

/** Milliseconds in which the drawer slides away before the dashboard changes. */
const SLIDING = 300;

/** The accounts whose figures the dashboard shows, and the choice of others. */
export const useAccountsFilter = () => {
  const dispatch = useDispatch();
  const visible = useSelector(selectVisibleAccountsByCycle);
  const stored = useSelector(getAccountsFilteredSelected);
  const visibleIds = useMemo(() => visible.map(({ id }) => id), [visible]);
  const appliedIds = stored.length > 0 ? stored : visibleIds;
  const [changedIds, setChangedIds] = useState<string[]>();
  const selectedIds = changedIds ?? appliedIds;

  const apply = () => {
    const areAllChosen = difference(visibleIds, selectedIds).length === 0;
    const filter = areAllChosen ? [] : selectedIds; // other cycles may have more accounts
    setTimeout(() => {
      dispatch(global.clearAfterFilteringAccounts());
      dispatch(global.getDmmRequest({ showLoading: true, filterAccountIds: filter }));
      dispatch(accounts.changeAccountsFilteredSelected(filter));
    }, SLIDING);
  };
  return {
    visible,
    appliedIds,
    selectedIds,
    canApply: selectedIds.length > 0 && xor(selectedIds, appliedIds).length > 0,
    toggle: (accountId: string) => setChangedIds(xor(selectedIds, [accountId])),
    /** Drops what wasn't applied. */
    reset: () => setChangedIds(undefined),
    apply,
  };
};
