type Stretch = { x: number; width: number };
/** Where the view should begin, given the active tab and what is seen of the strip. */
export type Reveal = (tab: Stretch, seen: Stretch) => number;

/** A tab that isn't seen whole comes to the left edge. */
export const toLeftEdge: Reveal = (tab, seen) => (tab.x >= seen.x && tab.x + tab.width <= seen.x + seen.width ? seen.x : tab.x);

/** Beyond the right edge the strip goes on by the tab's width, which shows the next one as well, or as far as the tab is away. */
export const toNearestEdge: Reveal = (tab, seen) => {
  const beyond = tab.x + tab.width - (seen.x + seen.width);
  if (tab.x < seen.x) return tab.x;
  return beyond > 0 ? seen.x + Math.max(tab.width, beyond) : seen.x;
};
