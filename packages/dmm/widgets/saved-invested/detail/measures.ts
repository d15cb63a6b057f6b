// In points.
export const BAR_WIDTH = 32;
/** On the left of every bar. */
export const MARGIN_BETWEEN = 20;
/** Of the widest tooltip, on each side of its bar. */
const TOOLTIP_OVERHANG = 40;
/** Grows with the amount, above the height that every amount has. */
const BAR_USABLE_HEIGHT = 157;
const BAR_MINIMUM_HEIGHT = 29;
export const CHART_TOTAL_HEIGHT = BAR_USABLE_HEIGHT + BAR_MINIMUM_HEIGHT;
/** Of a month without an amount. */
const STUB_HEIGHT = 8;

export const getBarHeight = (amount: number, maxAmount: number) =>
  amount > 0 && maxAmount > 0 ? (amount * BAR_USABLE_HEIGHT) / maxAmount + BAR_MINIMUM_HEIGHT : STUB_HEIGHT;

/** The end of a bar, from the chart's left edge. */
const endOf = (index: number) => (index + 1) * (MARGIN_BETWEEN + BAR_WIDTH);

/** How far the chart is scrolled for a bar to be the last that is seen, together with its tooltip. */
export const getScrollOffset = (index: number, count: number, windowWidth: number) =>
  Math.max(0, Math.min(endOf(index) + TOOLTIP_OVERHANG, endOf(count - 1) + MARGIN_BETWEEN) - windowWidth);
