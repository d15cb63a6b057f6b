/** How many events are asked for at once. */
export const PAGE_SIZE_EVENTS = 15;
