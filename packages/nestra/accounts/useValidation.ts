import { useIsFocused } from '@react-navigation/native';
import { useLifecycleListener } from '@vantor/core/screen-kit';
import { useEffect, useEffectEvent, useState } from 'react';
import { useDispatch } from 'react-redux';
import type { NestraAccount } from '#records/types.ts';
import { NestraActions } from '#state/nestraSlice.ts';
import { hasValidData } from './hasValidData.ts';

/** Asks whether the personal data of an account's holders are valid. What isn't may have been mended since in the bank's app. */
export const useValidation = (account?: NestraAccount): void => {
  const dispatch = useDispatch();
  const isFocused = useIsFocused();
  const [returns, setReturns] = useState(0);
  useLifecycleListener({ id: 'Validation', RNWillAppear: () => setReturns((count) => count + 1) });

  const ask = useEffectEvent(() => {
    if (!account) return;
    const isKnown = account.personDataValidationStatus !== undefined;
    if (isKnown && (returns === 0 || hasValidData(account))) return;
    dispatch(NestraActions.getValidateCustomerOperationRequest({ accountId: account.id }));
  });
  useEffect(() => {
    if (isFocused) ask();
  }, [isFocused, account?.id, returns]);
};
