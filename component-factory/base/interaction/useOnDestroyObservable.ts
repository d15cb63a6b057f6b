import { useEffect, useState } from 'react';
import { Subject } from 'rxjs';

/** Emits when the component goes away; `next` ends earlier what hangs on it. */
export const useOnDestroyObservable = (): Subject<void> => {
  const [destroyed] = useState(() => new Subject<void>());
  useEffect(() => () => destroyed.next(), [destroyed]);
  return destroyed;
};
