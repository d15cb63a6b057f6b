/*
 * Lays out a text field as a column: the container with the text and whatever stands beside it,
 * then the messages. The factory wraps this arrangement in the field's provider and a memo and
 * hands it the field's state. The parts read that same state from context, so the arrangement
 * passes down little more than the two slot elements.
 */
import { Box } from '@component-factory/base';
import {
  AdditionalInfo,
  ClearButton,
  DynamicLabel,
  ElementSlot,
  InputComponent,
  InputContainer,
  InputWrapper,
  InternalPaddingPolyfill,
  SpaceBetween,
  Suggestion,
} from './InputFieldComponents.ts';
import { createInputFieldComponentWithStatics, type InputFieldCompositionProps } from './InputFieldFactory.tsx';

/**
 * Without a width of its own the field fills its parent.
 */
const Arrangement = ({ props, themeSnapshot }: InputFieldCompositionProps) => (
  <Box styles={{ flexDirection: 'column', width: props.width ?? '100%', flexShrink: 1, minHeight: themeSnapshot.size.containerSize }}>
    <InputContainer>
      <InternalPaddingPolyfill>
        <ElementSlot element={props.startElement} start />
        <InputWrapper>
          <DynamicLabel />
          <Suggestion />
          <InputComponent />
        </InputWrapper>
        <ClearButton />
        <ElementSlot element={props.endElement} end />
      </InternalPaddingPolyfill>
    </InputContainer>
    <SpaceBetween>
      <AdditionalInfo container={{ sx: { mv: themeSnapshot.size.additionalInfoMarginVertical } }} />
    </SpaceBetween>
  </Box>
);

/** The text field of screens: a label that makes room for the text, and messages underneath. */
export const InputField = createInputFieldComponentWithStatics(Arrangement);
