export { useSelect } from './select/useSelect.tsx';
