import { Subject } from 'rxjs';

/** Stands for every loader. */
const ALL = Symbol('all');
const counts = new Map<string | symbol, number>();
const changes = new Subject<string | symbol>();

const isShown = (loaderId: string | symbol) => (counts.get(loaderId) ?? 0) > 0;

const count = (loaderId: string | symbol, step: number) => {
  counts.set(loaderId, Math.max(0, (counts.get(loaderId) ?? 0) + step));
  changes.next(loaderId);
};

/** Who is loading. Without an id, `show` and `hide` speak for every loader; the last `hide` ends the loading. */
export const LoadingService = {
  show: (loaderId?: string): void => count(loaderId ?? ALL, 1),
  hide: (loaderId?: string): void => count(loaderId ?? ALL, -1),
  getLoading: (loaderId: string): boolean => isShown(loaderId) || isShown(ALL),

  /** Answers how to stop listening. */
  addListener: (loaderId: string, listener: () => void): (() => void) => {
    const subscription = changes.subscribe((changed) => {
      if (changed === loaderId || changed === ALL) listener();
    });
    return () => subscription.unsubscribe();
  },
};
