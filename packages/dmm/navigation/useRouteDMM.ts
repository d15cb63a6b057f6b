import { type RouteProp, useRoute } from '@react-navigation/native';
import type { DmmParamList } from './DmmParamList.ts';

/** The page's route: `useRouteDMM<typeof DMMPaths.DMM_BUDGET_DETAIL>()`. */
export const useRouteDMM = <Route extends keyof DmmParamList>() => useRoute<RouteProp<DmmParamList, Route>>();
