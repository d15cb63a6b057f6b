export { KeyboardAwareScrollContainer } from './KeyboardAwareScrollContainer.tsx';
