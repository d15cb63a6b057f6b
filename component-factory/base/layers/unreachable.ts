/** For what stands out of sight. A phone's screen reader knows the first alone; a browser would still send the keyboard there. */
export const UNREACHABLE = { 'aria-hidden': true, inert: true } as const;
