export { Animations, ColoredIcons, Images } from './assets/index.ts';
export { Solenne } from './layers/Solenne.ts';
export { SolenneDark } from './layers/SolenneDark.ts';
