/** The phone's scroll view keeps in view what it shows when older bars come before it. */
export const placeKeeping = { maintainVisibleContentPosition: { minIndexForVisible: 0 } };
