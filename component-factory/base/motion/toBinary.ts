/**
 * Maps a truthy value to 1, a falsy one to 0.
 */
export const toBinary = (value: unknown): 0 | 1 => (value ? 1 : 0);
