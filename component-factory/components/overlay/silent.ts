/** What closes at a press is no button, and hides none of those in it: a screen reader leaves by the system's own gesture. */
export const SILENT = { accessible: false, accessibilityRole: undefined, native: { attributes: { tabIndex: -1 } } } as const;
