import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { GetDmmAction } from '#enums/GetDmmAction.ts';
import { DMMActions } from '#state/actions.ts';
import { getAction, getSetup } from '#state/base/selectors.ts';

/** Milliseconds between an answer and the next question. */
const PAUSE = 2000;

/** Asks again and again while the server puts the customer's figures in order. */
export const useAwaitAdjustments = (): void => {
  const dispatch = useDispatch();
  const isAdjusting = useSelector(getAction) === GetDmmAction.ADJUSTMENTS_ONGOING;
  const answered = useSelector(getSetup); // a new record with each such answer
  useEffect(() => {
    if (!isAdjusting) return undefined;
    const timer = setTimeout(() => dispatch(DMMActions.global.getDmmRequest({ showLoading: true })), PAUSE);
    return () => clearTimeout(timer);
  }, [isAdjusting, answered, dispatch]);
};
