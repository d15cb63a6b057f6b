export { nearestIn, nearestSize, nearestWeight } from './nearest.ts';
