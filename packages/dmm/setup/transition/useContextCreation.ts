import { useIsMounted, useModalContext } from '@vantor/core/screen-kit';
import { noop } from 'es-toolkit';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { DmmFirebaseActionEventsCreators } from '#analytics/index.ts';
import { useCarryOut } from '#commands/useCarryOut.ts';
import { GetDmmAction } from '#enums/GetDmmAction.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';
import { DMMService } from '#service/DMMService.ts';
import type { CommandReply } from '#service/replies/operations.ts';
import { DMMActions } from '#state/actions.ts';
import { getAction, getSetup } from '#state/base/selectors.ts';
import { useKeepAsking } from '#state/base/useKeepAsking.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { isBeingPrepared } from '../isBeingPrepared.ts';
import { useReturnToDashboard } from '../leaving/useReturnToDashboard.ts';

const isTaken = (state: DmmRootState) => {
  const action = getAction(state);
  return action === GetDmmAction.DASHBOARD || isBeingPrepared(action);
};

/** Has the server prepare the dashboard, once for each visit of the page. When that fails, the page before offers it again. */
export const useContextCreation = () => {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const store = useStore<DmmRootState>();
  const { goBack, replace } = useDmmNavigation();
  const { openModalError } = useModalContext();
  const carryOut = useCarryOut();
  const isMounted = useIsMounted();
  const [choices] = useState(() => getSetup(store.getState()));
  const answer = useRef<Promise<CommandReply>>(undefined);

  const fail = () => {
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
    const { outcome } = await carryOut({
      concerns: ['dashboard'],
      send: () => {
        answer.current = DMMService.createContext({ data: { payday: paymentDay, selectedAccountNumbers: accountsSelected } });
        return answer.current;
      },
      isMade: isTaken,
      patience: Infinity,
    });
    if (outcome === 'done') dispatch(DMMActions.global.getDmmRequest({ showLoading: true }));
    else fail();
  });
  useEffect(() => void start(), []);

  const action = useSelector(getAction);
  useKeepAsking(isBeingPrepared(action));
  useReturnToDashboard(action === GetDmmAction.DASHBOARD);

  /** Has the customer told when the dashboard is ready. */
  const requestNotification = async (onFailure: () => void) => {
    const creation = await answer.current?.catch(noop); // a lost answer has taken the id with it
    const request = { createContextCorrelationId: creation?.metadata.correlationId ?? '' };
    const reply = await DMMService.createContextNotificationRequest(request).catch(noop);
    if (reply?.metadata.success || !isMounted()) return;
    onFailure();
    openModalError(t('shared.genericError.title'), t('shared.genericError.button'));
  };
  return { requestNotification };
};
