import { type RouteProp, useRoute } from '@react-navigation/native';
import type { NestraParamList, NestraRoute } from './NestraParamList.ts';

/** The page's route: `useNestraRoute<typeof NestraPaths.NESTRA_MANAGE_GOAL>()`. */
export const useNestraRoute = <Route extends NestraRoute>() => useRoute<RouteProp<NestraParamList, Route>>();
