import { useFlowNavigation } from '@vantor/core/navigation';
import type { DmmParamList } from './DmmParamList.ts';
import { DMMPaths } from './DMMPaths.ts';

export const useDmmNavigation = () => useFlowNavigation<DmmParamList>(DMMPaths.DMM_DASHBOARD);
