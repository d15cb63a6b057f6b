export { useToast } from './useToast.ts';
