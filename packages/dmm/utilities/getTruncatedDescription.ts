/** At most `length` characters, the last an ellipsis when something was cut. */
export const getTruncatedDescription = (description: string, length: number): string =>
  description.length > length ? `${description.slice(0, length - 1).trimEnd()}…` : description;
