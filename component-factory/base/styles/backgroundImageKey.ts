/**
 * Native views read gradients under this name, still marked experimental there.
 */
export const backgroundImageKey = 'experimental_backgroundImage';
