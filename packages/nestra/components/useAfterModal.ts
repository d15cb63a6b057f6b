import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';

/** Until the modal has gone. */
export const MODAL_LEAVES = 750;

/** What the customer chooses in a modal happens once that has gone. Until then, and once it has led to another page, there is nothing to ask. */
export const useAfterModal = () => {
  const router = useNavigation();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const choose = (act: () => void) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => {
      timer.current = undefined;
      act();
    }, MODAL_LEAVES);
  };
  return { choose, canAsk: () => timer.current === undefined && router.isFocused() };
};
