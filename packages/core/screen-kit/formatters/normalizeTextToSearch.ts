export const removeDiacritics = (text: string): string => text.normalize('NFD').replaceAll(/[\u0300-\u036F]/g, '');

/** A text as it is compared in a search: without accents, in small letters, without blanks around it. */
export const normalizeTextToSearch = (text: string): string => removeDiacritics(text).toLowerCase().trim();
