import { useSelector } from 'react-redux';
import { getCurrentCycleId, getSelectedCycleId } from '#state/base/selectors.ts';

/** The cycle whose budget the page shows. */
export const useSelectedCycle = () => {
  const cycleId = useSelector(getSelectedCycleId);
  return { cycleId, isCurrentCycle: cycleId === useSelector(getCurrentCycleId) };
};
