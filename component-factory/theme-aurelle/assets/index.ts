export { Animations } from './animations.ts';
export { ColoredIcons } from './coloredIcons.tsx';
export { dynamicImportFont } from './dynamicImportFont';
export { Images } from './images.tsx';
