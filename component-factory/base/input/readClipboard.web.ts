/** Empty where the customer doesn't let the page read it. */
export const readClipboard = (): Promise<string> => navigator.clipboard.readText().catch(() => '');
