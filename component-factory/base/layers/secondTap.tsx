import { useEffect, useState } from 'react';
import { DoubleTapCover } from './DoubleTapCover.tsx';

const covers = new Set<() => void>();

/** For what goes away, or lets others move into its place: they would take the second tap of a double tap. */
export const loseSecondTap = (): void => covers.forEach((cover) => cover());

/** Covers all that stands beside it, for as long as a second tap is to be lost. */
export const SecondTapCover = () => {
  const [change, setChange] = useState(0);
  useEffect(() => {
    const cover = () => setChange((last) => last + 1);
    covers.add(cover);
    return () => void covers.delete(cover);
  }, []);
  return change > 0 && <DoubleTapCover key={change} />;
};
