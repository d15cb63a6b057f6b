import { isEqual } from 'es-toolkit';
import { type Dispatch, type SetStateAction, useState } from 'react';

/** State that starts again from the given value each time its content changes. */
export function useSyncedState<T>(value: T): [T, Dispatch<SetStateAction<T>>] {
  const [source, setSource] = useState(value);
  const [state, setState] = useState(value);
  if (isEqual(source, value)) return [state, setState];

  setSource(() => value);
  setState(() => value);
  return [value, setState];
}
