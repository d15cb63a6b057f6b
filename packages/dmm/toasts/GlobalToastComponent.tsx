import { useToast as useDesignSystemToast } from '@component-factory/components';
import { withMultiApp } from '@vantor/core/screen-kit';
import type { ParseKeys } from 'i18next';
import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';
import { useDispatch, useSelector } from 'react-redux';
import { TOAST_DISMISS_TIMER } from '#constants/limits.ts';
import { CommandStageStatusEnum } from '#enums/CommandStageStatusEnum.ts';
import { DMMActions } from '#state/actions.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { getGlobalToastInfo } from '#state/toasts/selectors.ts';
import type { HeldToast } from '#state/toasts/types.ts';
import { outcomeOf } from './outcomeOf.ts';

const { Done, Error: Failed } = CommandStageStatusEnum;

/** Milliseconds in which a toast leaves the screen. */
const PAUSE = 400;

const selectNext = (state: DmmRootState) => getGlobalToastInfo(state).find(({ status }) => status === Done || status === Failed);

/** Tells how each command ended, one after the other and on whatever page is open. */
const GlobalToastCore = ({ isTitle }: { isTitle: boolean }) => {
  const dispatch = useDispatch();
  const { t, i18n } = useTranslation();
  const { toast, show } = useDesignSystemToast();
  const next = useSelector(selectNext);
  const isFree = toast?.visibility === 'hidden';

  const tell = useEffectEvent((ended: HeldToast) => {
    const { feedbackStatus, label, nTransactions } = outcomeOf(ended);
    const text = i18n.exists(label) ? t(label as ParseKeys, { nTransactions }) : label;
    dispatch(DMMActions.toasts.removeGlobalToastInfo(ended.correlationId));
    if (text) show?.({ feedbackStatus, [isTitle ? 'title' : 'description']: text, dismissTimer: TOAST_DISMISS_TIMER, progressBar: false });
  });
  useEffect(() => {
    if (!next || !isFree) return undefined;
    const timer = setTimeout(() => tell(next), PAUSE);
    return () => clearTimeout(timer);
  }, [next, isFree]);
  return null;
};

const GlobalToastComponentTvq = () => <GlobalToastCore isTitle />;
const GlobalToastComponentQx = () => <GlobalToastCore isTitle={false} />;

export const GlobalToastComponent = withMultiApp({ tvq: GlobalToastComponentTvq, qx: GlobalToastComponentQx });
