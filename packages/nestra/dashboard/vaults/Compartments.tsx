import { DraggableGrid, type ParentScrollView } from '@vantor/core/widgets';
import { useCallback, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { TryAgain } from '#components/TryAgain.tsx';
import { useSelectedAccountId } from '#components/useSelectedAccountId.ts';
import { VaultType } from '#enums/VaultType.ts';
import type { Vault } from '#records/types.ts';
import type { NestraPaths } from '#routes/NestraPaths.ts';
import { useNestraRoute } from '#routes/useNestraRoute.ts';
import type { NestraRootState } from '#state/NestraRootState.ts';
import { NestraActions } from '#state/nestraSlice.ts';
import { selectAwaitedAccount, selectSelectedAccount } from '#state/selectors.ts';
import { Compartment } from './Compartment.tsx';
import { CompartmentsLoadingSkeleton } from './CompartmentsLoadingSkeleton.tsx';
import { MARGIN, useGetNumberOfColumns } from './gridSizing.ts';
import { InitTooltip } from './InitTooltip.tsx';
import { useOpenVault } from './useOpenVault.ts';
import { useVaultsOrder } from './useVaultsOrder.ts';

const LONG_PRESS = { duration: 500 };
const nameOf = ({ name }: Vault) => name;
const drawLoading = () => <CompartmentsLoadingSkeleton />;

/** Explains the money box to a customer who has just got it, once for each time that the dashboard is opened so. */
const useInitTooltip = () => {
  const { params } = useNestraRoute<typeof NestraPaths.NESTRA_DASHBOARD>();
  const [closedFor, setClosedFor] = useState<typeof params>();
  const isShown = params?.isFirstTime === true && params !== closedFor;
  return useCallback(
    (type: VaultType) =>
      isShown && type === VaultType.MoneyBox ? <InitTooltip onPressCloseInitTooltip={() => setClosedFor(params)} /> : null,
    [isShown, params],
  );
};

interface CompartmentsProps {
  /** Balances are hidden. */
  privacy: boolean;
  /** Scrolls when a tile is dragged to its edge. */
  parentScrollView: ParentScrollView;
}

/** The selected account's vaults, which the customer can open and put in order. */
export const Compartments = ({ privacy, parentScrollView }: CompartmentsProps) => {
  const { vaults, sort } = useVaultsOrder();
  const dispatch = useDispatch();
  const accountId = useSelectedAccountId();
  const awaitedId = useSelector(selectAwaitedAccount)?.id;
  const areVaultsMissing = useSelector(selectSelectedAccount)?.areVaultsMissing;
  const hasFailed = useSelector(({ appState }: NestraRootState) => appState.nestra.hasDashboardFailure);
  const isLoading = awaitedId !== undefined || areVaultsMissing === undefined;
  const columns = useGetNumberOfColumns();
  const open = useOpenVault();
  const compartmentTooltip = useInitTooltip();
  const draw = useCallback(
    (vault: Vault) => (
      <Compartment id={String(vault.id)} privacy={privacy} vault={vault} onPress={open(vault)} compartmentTooltip={compartmentTooltip} />
    ),
    [privacy, open, compartmentTooltip],
  );
  return (
    <>
      <DraggableGrid
        // Another account's tiles have no places of before to come from.
        key={accountId}
        data={vaults}
        renderItem={draw}
        nameOf={nameOf}
        mode="sideBySide"
        numColumns={columns}
        margin={MARGIN / columns}
        enableShakingAnimation
        enableLongPress={LONG_PRESS}
        externalLoading={{ isLoading, renderCustomLoadingAnimation: drawLoading }}
        parentScrollView={parentScrollView}
        onDragEnd={sort}
      />
      {(isLoading ? hasFailed : areVaultsMissing) && (
        <TryAgain onPress={() => dispatch(NestraActions.getDashboardRequest({ accountId: awaitedId ?? accountId }))} />
      )}
    </>
  );
};
