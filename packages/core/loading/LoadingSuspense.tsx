import { type ReactNode, Suspense, useEffect } from 'react';
import { LoadingService } from './LoadingService.ts';

/** Draws nothing; every loader shows that it is loading while this is on screen. */
export const LoadingFallback = () => {
  useEffect(() => {
    LoadingService.show();
    return () => LoadingService.hide();
  }, []);
  return null;
};

export const LoadingSuspense = ({ children }: { children: ReactNode }) => <Suspense fallback={<LoadingFallback />}>{children}</Suspense>;
