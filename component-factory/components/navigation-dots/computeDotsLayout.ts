import type { CarouselNavigationDotsRecord } from '@component-factory/base';
import { clamp, range } from 'es-toolkit';

type Dot = { size: number; hidden: boolean };
type DotsLayout = {
  /** The items' dots, between placeholders that keep the row's width. */
  dots: readonly Dot[];
  /** The place of the selected item among the dots. */
  selected: number;
  /** The first of the items whose dots have their full size. */
  first: number;
  width: number;
};
type DotsLayoutInput = {
  numberOfDots: number;
  selectedIndex: number;
  /** The first of the full-size dots so far: they move on only when the selection would leave them. */
  first: number;
  base: CarouselNavigationDotsRecord['base'];
};

/** A row of dots of one width, however many there are: a few of full size, and smaller ones towards its ends. */
export const computeDotsLayout = ({ numberOfDots, selectedIndex, first: before, base }: DotsLayoutInput): DotsLayout => {
  const { size, sideDotsCount, middleDotsCount, spaceBetweenDots } = base;
  const full = Math.min(numberOfDots, middleDotsCount);
  const selected = clamp(selectedIndex, 0, Math.max(0, numberOfDots - 1));
  const first = clamp(clamp(before, selected - full + 1, selected), 0, numberOfDots - full);
  const last = first + full - 1;

  const sizeAt = (item: number) => {
    const steps = Math.max(first - item, item - last, 0);
    return Math.max(0, Math.round((size * (sideDotsCount + 1 - steps)) / (sideDotsCount + 1)));
  };
  return {
    dots: range(-sideDotsCount, numberOfDots + sideDotsCount).map((item) => ({
      size: sizeAt(item),
      hidden: item < 0 || item >= numberOfDots,
    })),
    selected: selected + sideDotsCount,
    first,
    width: spaceBetweenDots * (2 * sideDotsCount + full - 1) + size * (2 * sideDotsCount + full),
  };
};
