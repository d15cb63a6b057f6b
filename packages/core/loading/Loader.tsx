import { type ReactElement, type ReactNode, useCallback, useSyncExternalStore } from 'react';
import { getGlobalLoading } from './globalLoading.tsx';
import { LoadingService } from './LoadingService.ts';

type Props = { loaderId: string; children?: ReactNode; loadingElement?: ReactElement };

/** Shows the loading element in place of the children while its id is loading. */
export const Loader = ({ loaderId, children, loadingElement }: Props) => {
  const subscribe = useCallback((listener: () => void) => LoadingService.addListener(loaderId, listener), [loaderId]);
  const isLoading = useSyncExternalStore(subscribe, () => LoadingService.getLoading(loaderId));
  return isLoading ? (loadingElement ?? getGlobalLoading()) : children;
};
