export { createIcon, isIconComponent } from './createIcon.tsx';
export { Icon } from './Icon.tsx';
export type * from './types.ts';
