/** Between a row's icon, its texts and its amount, in points. */
export const ROW_GAP = 12;
