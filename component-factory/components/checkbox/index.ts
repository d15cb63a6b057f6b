export { AnimatedCheckMark, type AnimatedCheckMarkProps } from './AnimatedCheckMark.tsx';
export { Checkbox, type CheckboxProps } from './Checkbox.tsx';
export { type ControlLookProps, useControlLook } from './useControlLook.ts';
export { useHeldValue } from './useHeldValue.ts';
