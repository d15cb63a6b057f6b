import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { RecalculateOverlay } from '#components/recalculation/RecalculateOverlay.tsx';
import { RequestStateSideEffects } from '#components/recalculation/RequestStateSideEffects.ts';
import { RequestState } from '#constants/RequestState.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';

export const selectIsHostWaiting = ({ appState: { dmm } }: DmmRootState) =>
  Boolean(dmm.base.initialContext?.isToAddTags) && dmm.tags.statusSetTagsTransaction === RequestState.LOADING;

/** Until the host gets the new tags, there is nothing else to do. */
export const LoadingOverlay = () => {
  const { t } = useTranslation();
  if (!useSelector(selectIsHostWaiting)) return null;
  return <RecalculateOverlay status={RequestStateSideEffects.PENDING} title={t('DMM.overlayBlocker.title')} />;
};
