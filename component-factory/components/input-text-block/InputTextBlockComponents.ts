export { CharacterCounter } from './CharacterCounter.tsx';
export { Container } from './Container.tsx';
export { DynamicWidthInput } from './DynamicWidthInput.tsx';
export { EndElement } from './EndElement.tsx';
export { Suffix } from './Suffix.tsx';
