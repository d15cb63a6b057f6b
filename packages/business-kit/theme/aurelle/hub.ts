export const hub = {};
