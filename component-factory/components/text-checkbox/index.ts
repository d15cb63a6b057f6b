export { TextCheckbox, type TextCheckboxProps } from './TextCheckbox.tsx';
