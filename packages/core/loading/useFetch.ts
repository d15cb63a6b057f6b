import { useEffect, useEffectEvent, useState } from 'react';

interface Outcome<T> {
  /** The last answer; it stays while the next one is on its way. */
  data?: T;
  error?: unknown;
  /** What was fetched for. */
  dependency?: unknown;
  attempt?: number;
}

/** Fetches at first and whenever the dependency has another value. An answer that comes too late is dropped. */
export const useFetchOnDependencyUpdate = <T>(fetch: () => Promise<T>, dependency: unknown) => {
  const [outcome, setOutcome] = useState<Outcome<T>>({});
  const [attempt, setAttempt] = useState(0);
  const fetchLatest = useEffectEvent(fetch);

  useEffect(() => {
    let isAwaited = true;
    const settle = (settled: { data: T } | { error: unknown }) => {
      if (isAwaited) setOutcome(({ data }) => ({ data, ...settled, dependency, attempt }));
    };
    fetchLatest().then(
      (data) => settle({ data }),
      (error: unknown) => settle({ error }),
    );
    return () => {
      isAwaited = false;
    };
  }, [dependency, attempt]);

  const isLoading = outcome.attempt !== attempt || outcome.dependency !== dependency;
  return {
    data: outcome.data,
    error: isLoading ? undefined : outcome.error,
    isLoading,
    refetch: () => setAttempt((count) => count + 1),
  };
};

export const useFetch = <T>(fetch: () => Promise<T>) => useFetchOnDependencyUpdate(fetch, undefined);
