/** An amount's currency stays beside it when the text wraps. */
export const keepTogether = (text: string): string => text.replaceAll(/ (?=€|EUR)/g, '\u00A0');
