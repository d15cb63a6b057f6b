import { useSelector } from 'react-redux';
import { GetDmmAction } from '#enums/GetDmmAction.ts';
import { getAction } from '#state/base/selectors.ts';
import { useKeepAsking } from '#state/base/useKeepAsking.ts';

/** Waits while the server puts the customer's figures in order. */
export const useAwaitAdjustments = (): void => useKeepAsking(useSelector(getAction) === GetDmmAction.ADJUSTMENTS_ONGOING);
