/** In small letters without accents. */
export const plain = (text: string): string => text.normalize('NFD').replaceAll(/\p{M}/gu, '').toLowerCase().trim();

/** Whether a part of the name begins like this. */
export const isNamed = (name: string, part: string): boolean => ` ${plain(name)}`.includes(` ${plain(part)}`);
