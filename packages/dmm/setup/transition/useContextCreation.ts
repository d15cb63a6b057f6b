import { describeFailure } from '@vantor/core/effects';
import { useIsMounted, useModalContext } from '@vantor/core/screen-kit';
import { noop } from 'es-toolkit';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { DmmFirebaseActionEventsCreators } from '#analytics/index.ts';
import { GetDmmAction } from '#enums/GetDmmAction.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';
import { DMMService } from '#service/DMMService.ts';
import { DMMActions } from '#state/actions.ts';
import { getAction, getSetup } from '#state/base/selectors.ts';
import { useKeepAsking } from '#state/base/useKeepAsking.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { useFollowCommand } from '#state/pending-operations/useFollowCommand.ts';
import { isBeingPrepared } from '../isBeingPrepared.ts';
import { useReturnToDashboard } from '../leaving/useReturnToDashboard.ts';

/** Sends the setup's choices, and tells by which id the server works on them. */
const create = async (payday: number, selectedAccountNumbers: string[]): Promise<string> => {
  const { metadata } = await DMMService.createContext({ data: { payday, selectedAccountNumbers } });
  if (!metadata.success) throw new Error('The service refused the setup');
  return metadata.correlationId;
};

/** Has the server prepare the dashboard, once for each visit of the page. When that fails, the page before offers it again. */
export const useContextCreation = () => {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const store = useStore<DmmRootState>();
  const { goBack, replace } = useDmmNavigation();
  const { openModalError } = useModalContext();
  const followCommand = useFollowCommand();
  const isMounted = useIsMounted();
  const [choices] = useState(() => getSetup(store.getState()));
  const creation = useRef<Promise<string>>(undefined);

  const fail = (error: unknown) => {
    console.log('Error on SetupTransitionCore', describeFailure(error));
    if (!isMounted()) return;
    goBack();
    openModalError(
      t('shared.genericError.title'),
      t('shared.genericError.button'),
      DmmFirebaseActionEventsCreators.errorSetupUpdateSpendings.modal,
    );
  };
  const start = useEffectEvent(async () => {
    const { accountsSelected, paymentDay } = choices;
    if (accountsSelected.length === 0) return replace(DMMPaths.DMM_SETUP_ACCOUNTS);
    if (!paymentDay) return replace(DMMPaths.DMM_SETUP_DATE);
    try {
      creation.current = create(paymentDay, accountsSelected);
      const end = await followCommand({ correlationId: await creation.current });
      if (end === 'failed') throw new Error('The service could not carry out the setup');
      dispatch(DMMActions.global.getDmmRequest({ showLoading: true }));
    } catch (error) {
      fail(error);
    }
  });
  useEffect(() => void start(), []);

  const action = useSelector(getAction);
  const hasAnswer = useSelector(getSetup) !== choices;
  const isAtWork = hasAnswer && isBeingPrepared(action);
  useKeepAsking(isAtWork);
  useReturnToDashboard(action === GetDmmAction.DASHBOARD || (hasAnswer && !isAtWork));

  /** Has the customer told when the dashboard is ready. */
  const requestNotification = async () => {
    const createContextCorrelationId = await creation.current;
    if (createContextCorrelationId) await DMMService.createContextNotificationRequest({ createContextCorrelationId });
  };
  return { requestNotification: () => void requestNotification().catch(noop) }; // both failures are told by others
};
