export * from './blocks/index.ts';
export * from './builders.ts';
export * from './records/index.ts';
export * from './tokens.ts';
export * from './types.ts';
