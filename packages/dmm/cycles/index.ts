export { CycleSelector } from './selector/CycleSelector.tsx';
