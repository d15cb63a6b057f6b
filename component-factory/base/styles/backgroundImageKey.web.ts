/**
 * Web bundles take this variant, since browsers know the standard name.
 */
export const backgroundImageKey = 'backgroundImage';
