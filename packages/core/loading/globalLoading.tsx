import type { ReactElement } from 'react';
import { ActivityIndicator } from 'react-native';

export const globalColor = '#00BFFF';

export const GlobalLoading = ({ color }: { color: string }) => <ActivityIndicator size="large" color={color} />;

let globalLoading = <GlobalLoading color={globalColor} />;

/** What a loader shows that has no element of its own. */
export const getGlobalLoading = (): ReactElement => globalLoading;
export const setGlobalLoading = (element: ReactElement): void => {
  globalLoading = element;
};
