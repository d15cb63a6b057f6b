const SYLLABLES = /(?<=Tele)(?=comunicações)|(?<=Levanta)(?=mentos)|(?<=Super)(?=mercado)/g;
const ZERO_WIDTH_SPACE = '\u200B';

/** Lets the longest words in the names of the bank's categories go on in the next line between syllables, where they don't fit. */
export const breakLongWords = (name: string) => name.replaceAll(SYLLABLES, ZERO_WIDTH_SPACE);
