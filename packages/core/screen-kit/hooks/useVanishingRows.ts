import { type BoxHandle, inheritFocus } from '@component-factory/base';
import { type Ref, useCallback, useEffect, useRef, useState } from 'react';

/** For rows that go away when their buttons are pressed: the next row's button takes the focus. Gives each button its reference. */
export const useVanishingRows = (rows: readonly { id: string }[]) => {
  const [buttons] = useState(() => new Map<string, BoxHandle | null>());
  const before = useRef(rows);
  useEffect(() => {
    const place = before.current.findIndex(({ id }) => !rows.some((row) => row.id === id));
    before.current = rows;
    const next = rows[place] ?? rows.at(-1);
    if (place >= 0 && next) inheritFocus(buttons.get(next.id));
  }, [rows, buttons]);
  return useCallback(
    (id: string): Ref<BoxHandle> =>
      (button) =>
        void buttons.set(id, button),
    [buttons],
  );
};
