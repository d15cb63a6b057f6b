/** The host application has installed the fonts. */
export const dynamicImportFont = (): void => {};
