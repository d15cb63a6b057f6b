export { FieldButton } from './FieldButton.tsx';
