/** The tab key finds nothing in it either. */
export const hiddenStyle = { visibility: 'hidden' } as object;
