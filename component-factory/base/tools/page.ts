/** Screens are no pages: nothing scrolls them as a whole and their units never change. */
export const ScrollPosition = { scrollY: () => 0 };
export const supportsDynamicViewHeight = () => false;
