import { CommonActions, type NavigationState, useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useMemo } from 'react';
import type { NestraParamList } from './NestraParamList.ts';
import { NestraPaths } from './NestraPaths.ts';

const { NESTRA_DASHBOARD, NESTRA_MANAGE_GOAL } = NestraPaths;

/** The dashboard that is open already keeps its key, and with it all that it shows. */
const findDashboard = ({ routes }: NavigationState) => ({
  name: NESTRA_DASHBOARD,
  key: routes.find(({ name }) => name === NESTRA_DASHBOARD)?.key,
});

/** The flow's navigation, with the two ways out of a series of pages. */
export const useNestraNavigation = () => {
  const navigation = useNavigation<NativeStackNavigationProp<NestraParamList>>();
  return useMemo(
    () => ({
      navigation,
      /** Closes all pages above the dashboard. */
      goToDashboard: (params?: NestraParamList[typeof NESTRA_DASHBOARD]) =>
        navigation.dispatch((state) => CommonActions.reset({ index: 0, routes: [{ ...findDashboard(state), params }] })),
      /** Leaves the selected vault's page open, above the dashboard. */
      resetToVault: (params?: NestraParamList[typeof NESTRA_MANAGE_GOAL]) =>
        navigation.dispatch((state) =>
          CommonActions.reset({ index: 1, routes: [findDashboard(state), { name: NESTRA_MANAGE_GOAL, params }] }),
        ),
    }),
    [navigation],
  );
};
