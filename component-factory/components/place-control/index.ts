export { PlaceControl } from './PlaceControl.tsx';
