import type { InputFieldHandle } from '@component-factory/components';
import { type RefObject, useEffect, useRef } from 'react';
import { useNestraNavigation } from '#routes/useNestraNavigation.ts';

/** Until the keyboard has gone. */
const DELAY = 150;

/** Leads back; a keyboard that is up goes first. */
export const useClosing = (field: RefObject<InputFieldHandle | null>) => {
  const { goBack } = useNestraNavigation();
  const leaving = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(leaving.current), []);
  return () => {
    if (!field.current?.isActive) return goBack();
    field.current.blur();
    clearTimeout(leaving.current);
    leaving.current = setTimeout(goBack, DELAY);
  };
};
