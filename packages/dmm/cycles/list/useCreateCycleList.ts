import { useMemo } from 'react';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { getCurrentCycleId } from '#state/base/selectors.ts';
import { getContextCycleInfo } from '#state/cycles/selectors.ts';
import { createCycleList, type CycleListOptions } from './createCycleList.ts';

/** The customer's cycles as rows of a list. */
export const useCreateCycleList = ({ showFutureCycles, showYears, excludeCycles }: CycleListOptions) => {
  const { t } = useTranslation();
  const cycles = useSelector(getContextCycleInfo);
  const currentCycleId = useSelector(getCurrentCycleId);
  return useMemo(() => {
    const titles = {
      future: t('DMM.changeTransactionCycle.cycleSelection.subtitle.future'),
      other: t('DMM.changeTransactionCycle.cycleSelection.subtitle.other'),
    };
    return createCycleList({ ...cycles, currentCycleId, showFutureCycles, showYears, excludeCycles }, titles);
  }, [t, cycles, currentCycleId, showFutureCycles, showYears, excludeCycles]);
};
