/** A browser stands in for an Android phone. */
export const system: { os: 'android' | 'ios'; version: number } = { os: 'android', version: 34 };
