export type DotLook = 'ACTIVE' | 'INACTIVE' | 'MEDIUM' | 'SMALL';

/** Fewer pages have a dot of full size each. */
export const MANY_PAGES = 5;

/** How a page's dot shows how far the current page is; nothing for a page too far ahead. */
export const dotLook = (dot: number, current: number, count: number): DotLook | undefined => {
  const whole = dot === current ? 'ACTIVE' : 'INACTIVE';
  if (count < MANY_PAGES) return whole;
  if (current > 3) {
    if (dot === current + 1 || dot === current - 3) return 'MEDIUM';
    return dot <= current && dot >= current - 2 ? whole : 'SMALL';
  }
  const [first, last, end] = current === 3 ? [1, 3, 5] : [0, 2, 4];
  if (dot >= first && dot <= last) return whole;
  if (dot > end) return undefined;
  return dot === (current === 3 ? 0 : 3) ? 'MEDIUM' : 'SMALL';
};
