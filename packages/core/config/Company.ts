/** The brand of the signed-in user's bank. */
export const Company = { TVQ: 'TVQ', QX: 'QX' } as const;
export type Company = (typeof Company)[keyof typeof Company];
