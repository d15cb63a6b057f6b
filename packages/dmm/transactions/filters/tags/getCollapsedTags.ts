import type { DmmTag } from '#state/tags/types.ts';

/** Generous: with the room around a name. */
const CHARACTER_WIDTH = 18;
const ROWS = 3;

/** The tags that fit in some three rows, by an estimate. */
export const getCollapsedTags = (tags: DmmTag[], rowWidth: number): DmmTag[] => {
  let width = 0;
  let row = 1;
  return tags.filter(({ name }) => {
    if (row > ROWS) return false;
    width += name.length * CHARACTER_WIDTH;
    if (width > rowWidth) {
      row += 1;
      width = 0;
    }
    return true;
  });
};
