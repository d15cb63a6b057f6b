import { InterfaceActions } from '@vantor/core/state';
import { useEffect } from 'react';
import { useDispatch } from 'react-redux';

/** Covers the page while something runs that no button of its own tells of. */
export const useLoaderWhile = (isRunning: boolean): void => {
  const dispatch = useDispatch();
  useEffect(() => {
    if (!isRunning) return undefined;
    dispatch(InterfaceActions.showLoading());
    return () => {
      dispatch(InterfaceActions.hideLoading());
    };
  }, [isRunning, dispatch]);
};
