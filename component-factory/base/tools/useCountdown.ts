import { useEffect, useState } from 'react';
import { type Subject, EMPTY, map, switchMap, tap, timer } from 'rxjs';
import { createSubject } from './general.ts';

type Count = { value: number };
const SECOND = 1000;

/** Counts seconds down to zero. Each count is told by `timer$`; a count given to it starts again from there. */
export function useCountdown(seconds: number): { timer$: Subject<Count>; canResetCountdown: boolean } {
  const [timer$] = useState(() => createSubject<Count>());
  const [canResetCountdown, setRunOut] = useState(false);

  useEffect(() => {
    const counting = timer$
      .pipe(
        tap(({ value }) => setRunOut(value <= 0)),
        switchMap(({ value }) => (value > 0 ? timer(SECOND).pipe(map(() => ({ value: value - 1 }))) : EMPTY)),
      )
      .subscribe((count) => timer$.next(count));
    if (seconds > 0) timer$.next({ value: seconds });
    return () => counting.unsubscribe();
  }, [seconds, timer$]);

  return { timer$, canResetCountdown };
}
