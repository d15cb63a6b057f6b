export * from './animations.ts';
export * from './colors.ts';
export * from './effects.ts';
export * from './interaction.ts';
export * from './mixins.ts';
export * from './sizes.ts';
export * from './typography.ts';
