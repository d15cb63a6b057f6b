/**
 * Full transparency leaves a hidden layer mounted and laid out.
 */
export const hiddenStyle = { opacity: 0 };
