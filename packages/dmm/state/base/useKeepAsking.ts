import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { getDmmRequest } from '../globalActions.ts';
import { getSetup } from './selectors.ts';

/** Milliseconds between an answer and the next question. */
const PAUSE = 2000;

/** Asks again and again where the customer stands, as long as the server is at work. */
export const useKeepAsking = (isAtWork: boolean): void => {
  const dispatch = useDispatch();
  const answered = useSelector(getSetup); // a new record with each such answer
  useEffect(() => {
    if (!isAtWork) return undefined;
    const timer = setTimeout(() => dispatch(getDmmRequest({ showLoading: true })), PAUSE);
    return () => clearTimeout(timer);
  }, [isAtWork, answered, dispatch]);
};
