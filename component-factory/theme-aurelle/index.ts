export { Animations, ColoredIcons, Images } from './assets/index.ts';
export { Aurelle } from './layers/Aurelle.ts';
export { AurelleDark } from './layers/AurelleDark.ts';
