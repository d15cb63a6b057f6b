/** Puts a content between a tag's start and end, as it is. */
export const tagCreator = (name: string, content = ''): string => `<${name}>${content}</${name}>`;

/** Lets a value stand in a text with tags without being read as one. */
export const escapeMarkup = (value: string): string => value.replaceAll('&', '&amp;').replaceAll('<', '&lt;');
