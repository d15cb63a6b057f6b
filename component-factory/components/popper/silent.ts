/** What closes at a press is no button, and hides none of those in it. */
export const SILENT = { accessible: false, accessibilityRole: undefined, native: { attributes: { focusable: false } } } as const;
