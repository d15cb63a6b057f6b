/*
 * Turns a flag in the state into a mark that appears after a delay and is taken back after a
 * while. `close` doesn't hide the mark itself: it dispatches, and once the flag is false the
 * effect's cleanup hides it.
 */
import { useHandler } from '@component-factory/base';
import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { DMMActions } from '#state/actions.ts';
import { getIsWalkthroughTooltip } from '#state/base/selectors.ts';

/** Milliseconds. */
const DELAY = 500;
/**
 * Counted from the mark's appearance: it opens at 500 and closes at 500 + 3500 = 4000.
 */
const SHOWN_FOR = 3500;

/** Whether to point out, for a while, where the walkthrough can be seen again. */
export const useReviewMark = () => {
  const dispatch = useDispatch();
  const isWanted = useSelector(getIsWalkthroughTooltip);
  const [isDue, setIsDue] = useState(false);

  const close = useHandler(() => dispatch(DMMActions.base.updateWalkthroughTooltip(false)));
  useEffect(() => {
    if (!isWanted) return undefined;
    const opening = setTimeout(() => setIsDue(true), DELAY);
    const closing = setTimeout(close, DELAY + SHOWN_FOR);
    // Also runs on an early close, so the closing timer doesn't dispatch again.
    return () => {
      clearTimeout(opening);
      clearTimeout(closing);
      setIsDue(false);
    };
  }, [isWanted, close]);
  return { isShown: isDue, close };
};
