import { act } from '@testing-library/react-native';
import { UserActions } from '@vantor/core/state';
import type { OpenedPage } from '@vantor/core/testing';
import type { ComponentType } from 'react';
import * as v from 'valibot';
import type { NestraParamList, NestraRoute } from '#routes/NestraParamList.ts';
import { NestraPaths } from '#routes/NestraPaths.ts';
import { dashboardReply, initReply, type vault as form } from '#service/replies/index.ts';
import { NestraActions } from '#state/nestraSlice.ts';
import { openPage } from './openPage.tsx';

type GivenVault = v.InferInput<typeof form>;

interface OpenedVault extends Partial<OpenedPage<NestraParamList, NestraRoute>> {
  component: ComponentType;
  vault?: Partial<GivenVault>;
  /** What the account holds. */
  available?: number;
}

/** The vault 5 of the account 1, as the service has it. */
export const readVault = (vault?: Partial<GivenVault>) =>
  NestraActions.getDashboardSuccess({
    accountId: 1,
    dashboard: v.parse(dashboardReply, { vaults: [{ id: 5, customName: 'Boat', type: 'GenericVault', balance: 100, ...vault }] }),
    vaultsWithImages: [],
  });

/** Opens a vault's page, or another one that is about it. Every page can be opened from there. */
export const openVault = ({ vault, available: availableBalance = 0, ...page }: OpenedVault) => {
  const account = {
    id: 1,
    name: 'Main',
    accountNumber: '1',
    currency: 'EUR',
    balance: availableBalance,
    availableBalance,
    haveNestra: true,
  };
  return openPage({
    route: NestraPaths.NESTRA_MANAGE_GOAL,
    answers: {},
    navigation: { canOpen: () => true },
    ...page,
    actions: [
      NestraActions.getInitOperationSuccess({ initOperation: v.parse(initReply, { accountsInformation: [{ account }] }) }),
      NestraActions.getCategoriesImagesNamesSuggestionsSuccess({ categories: [] }),
      readVault(vault),
      NestraActions.updateVaultIdSelected(5),
      UserActions.updatePrivacyMode(false),
    ],
  });
};

/** Lets time pass in steps: what follows from the end of a move comes with the next one. */
export const pass = async (milliseconds: number): Promise<void> => {
  // oxlint-disable-next-line no-await-in-loop -- one step after the other
  for (let passed = 0; passed < milliseconds; passed += 100) await act(() => jest.advanceTimersByTimeAsync(100));
};
