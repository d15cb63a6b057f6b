export { Slider, type SliderProps } from './Slider.tsx';
export type { SliderMark } from './values.ts';
