export { KeyboardAwareScrollContainer, useShowEnd } from './KeyboardAwareScrollContainer.tsx';
