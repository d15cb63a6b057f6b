import { useDispatch, useSelector } from 'react-redux';
import type { NestraAccount } from '#records/types.ts';
import type { NestraRootState } from '#state/NestraRootState.ts';
import { NestraActions } from '#state/nestraSlice.ts';
import { useRenewal } from '#vault-changes/useRenewal.ts';
import { hasValidData } from './hasValidData.ts';

/** Asks whether the data of an account's holders are valid; what isn't may have been mended since. Answers what asks again after a failure. */
export const useValidation = (account?: NestraAccount): (() => void) | undefined => {
  const dispatch = useDispatch();
  const hasFailed = useSelector(({ appState }: NestraRootState) => appState.nestra.hasValidationFailure);
  const ask = () => {
    if (account && !hasValidData(account)) dispatch(NestraActions.getValidateCustomerOperationRequest({ accountId: account.id }));
  };
  useRenewal(ask, account?.id);
  return hasFailed && account?.personDataValidationStatus === undefined ? ask : undefined;
};
