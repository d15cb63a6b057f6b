export { Animations } from './Animations.ts';
export { Images } from './Images.tsx';
