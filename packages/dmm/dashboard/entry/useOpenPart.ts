import { NativeAppFlow } from '@vantor/core/config';
import { useEffect, useEffectEvent } from 'react';
import { DetailsViewMode } from '#enums/DetailsViewMode.ts';
import type { DmmTarget } from '#navigation/DmmParamList.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';
import { useRouteDMM } from '#navigation/useRouteDMM.ts';

/** Milliseconds. */
const DETAILS_DELAY = 500;

/** Where the host's codes for parts of the flow lead. */
const parts: Readonly<Record<string, { target: DmmTarget; delay: number }>> = {
  [NativeAppFlow.DMM_DETAILS]: {
    target: [DMMPaths.DMM_DETAILS_VIEW, { detailsViewMode: DetailsViewMode.OUTCOME }],
    delay: DETAILS_DELAY,
  },
  [NativeAppFlow.DMM_ACCOUNT_AGGREGATION]: { target: [DMMPaths.DMM_SETTINGS_ACCOUNTS], delay: 0 },
  [NativeAppFlow.DMM_BUDGET_DETAIL]: { target: [DMMPaths.DMM_BUDGET_DETAIL, {}], delay: 0 },
};

/** Follows the host's deep link to a part of the flow. The route forgets it then: a dashboard that is built anew doesn't open it again. */
export const useOpenPart = (isReady: boolean): void => {
  const { navigate, canOpen } = useDmmNavigation();
  const { subFlow = '' } = useRouteDMM<typeof DMMPaths.DMM_DASHBOARD>().params ?? {};
  const part = parts[subFlow];
  const open = useEffectEvent((target: DmmTarget) => {
    if (!canOpen(target[0])) return;
    navigate(DMMPaths.DMM_DASHBOARD, { subFlow: undefined });
    navigate(...target);
  });
  useEffect(() => {
    if (!part || !isReady) return undefined;
    const timer = setTimeout(() => open(part.target), part.delay);
    return () => clearTimeout(timer);
  }, [part, isReady]);
};
