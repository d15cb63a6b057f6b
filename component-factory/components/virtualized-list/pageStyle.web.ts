/** A browser stops only where it is told to. */
export const pageStyle = { scrollSnapAlign: 'start' };
