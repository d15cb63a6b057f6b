/** The two ratings that a customer can give; a number leads back to its name. */
export const UserFeedback = { GOOD: 5, BAD: 1, 5: 'GOOD', 1: 'BAD' } as const;
export type UserFeedback = (typeof UserFeedback)['GOOD' | 'BAD'];
