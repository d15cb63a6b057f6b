/** A browser doesn't keep the place by itself. */
export const placeKeeping = undefined;
