/** A phone's input of several lines grows with its text by itself. */
export const growing = {};
