import { useState } from 'react';
import { useSelector } from 'react-redux';
import { selectIsRedirecting } from '#state/selectors.ts';

/** Keeps in mind which control leads to the host's screen that is about to open: it looks pressed until then. */
export const usePressedControl = <Control>() => {
  const isRedirecting = useSelector(selectIsRedirecting);
  const [wasRedirecting, setWasRedirecting] = useState(isRedirecting);
  const [pressed, press] = useState<Control>();
  if (wasRedirecting !== isRedirecting) {
    setWasRedirecting(isRedirecting);
    if (!isRedirecting) press(undefined);
  }
  return { pressed, press };
};
