export { AdditionalInfo, AdditionalInfoRow } from './parts/AdditionalInfo.tsx';
export { ClearButton } from './parts/ClearButton.tsx';
export { DynamicLabel } from './parts/DynamicLabel.tsx';
export { ElementSlot } from './parts/ElementSlot.tsx';
export { InputComponent } from './parts/InputComponent.tsx';
export { InputContainer } from './parts/InputContainer.tsx';
export { InputWrapper, InternalPaddingPolyfill } from './parts/InputWrapper.tsx';
export { SpaceBetween } from './parts/SpaceBetween.tsx';
export { Suggestion } from './parts/Suggestion.tsx';
