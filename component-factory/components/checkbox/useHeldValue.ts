import { useState } from 'react';

/** A control's value: its own, until the caller gives one, which it then follows. */
export function useHeldValue({ initial, given }: { initial?: boolean; given?: boolean }) {
  const [held, hold] = useState(initial ?? given ?? false);
  const [seen, setSeen] = useState(given);
  if (seen !== given) {
    setSeen(given);
    if (given !== undefined) hold(given);
  }
  const flip = () => {
    if (given === undefined) hold(!held);
  };
  return [held, flip] as const;
}
