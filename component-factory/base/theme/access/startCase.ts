/** inputTextBlock becomes Input Text Block. */
export const startCase = (key: string): string =>
  key.replace(/([a-z])(?=[A-Z])/g, '$1 ').replace(/(^| )[a-z]/g, (initial) => initial.toUpperCase());
