import { type DependencyList, Fragment, type ReactNode, isValidElement, useMemo } from 'react';

type MapProps<T> = {
  data: readonly T[];
  children: (item: T, index: number) => ReactNode;
  /** Draws the items again only when one of these changes. */
  deps?: DependencyList;
};

/** Draws each item of a list. */
export function Map<T>({ data, children: draw, deps }: MapProps<T>) {
  return useMemo(
    () =>
      data.map((item, index) => {
        const drawn = draw(item, index);
        return <Fragment key={(isValidElement(drawn) && drawn.key) || index}>{drawn}</Fragment>;
      }),
    // oxlint-disable-next-line react/exhaustive-deps, react/use-memo -- the caller says what the drawing depends on
    deps ?? [data, draw],
  );
}
