/** A text whose phone number doesn't break at its blanks. */
export const inOneLine = (text = ''): string => text.replaceAll(/([\d*]) (?=[\d*])/g, '$1\u00A0');
