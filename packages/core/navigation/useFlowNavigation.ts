import { useNavigation } from '@react-navigation/native';
import { use, useMemo } from 'react';
import { createNavigation } from './createNavigation.ts';
import type { FlowNavigation } from './FlowNavigation.ts';
import { StandInContext } from './StandInNavigation.tsx';

/** A flow's navigation. Layers above the page get it from the page: their own knows no pages within pages. */
export const useFlowNavigation = <ParamList extends object>(dashboard: keyof ParamList & string) => {
  const standIn = use(StandInContext);
  const router = useNavigation();
  return useMemo(() => (standIn ?? createNavigation(router, dashboard)) as FlowNavigation<ParamList>, [standIn, router, dashboard]);
};
