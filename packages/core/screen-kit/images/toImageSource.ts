/**
 * Puts the PNG data URI header before the string, unchecked.
 */
export const toImageSource = (base64: string): string => `data:image/png;base64,${base64}`;
