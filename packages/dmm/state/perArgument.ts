import type { DmmRootState } from './DmmRootState.ts';

type Selector<Result> = (state: DmmRootState) => Result;

/** More than the rows of any screen. */
const KEPT_SELECTORS = 200;

/**
 * A selector with arguments that keeps an answer for each of them: it makes one selector for each and forgets the one unused for
 * longest. Arguments are told apart by their content.
 */
export const perArgument = <Arguments extends unknown[], Result>(createFor: (...args: Arguments) => Selector<Result>) => {
  const selectors = new Map<string, Selector<Result>>();

  return (state: DmmRootState, ...args: Arguments): Result => {
    const key = JSON.stringify(args);
    const selector = selectors.get(key) ?? createFor(...args);
    selectors.delete(key);
    selectors.set(key, selector);
    const [oldest] = selectors.keys();
    if (selectors.size > KEPT_SELECTORS && oldest !== undefined) selectors.delete(oldest);
    return selector(state);
  };
};
