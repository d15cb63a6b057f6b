/** Points of width up to which two cells of a grid fit in a row, and not three. */
const NARROW_SCREEN = 320;

/** Of a cell in a grid of categories. */
export const getCellWidth = (screenWidth: number) => (screenWidth > NARROW_SCREEN ? '33.33%' : '50%');
