/*
 * Strips a field of its border, shadow and background and lines up the block's parts in it, with
 * the counter and the additional info in a column below. A masked field gets no counter, even when
 * one is asked for.
 */
import { Box } from '@component-factory/base';
import { InputField, InputFieldFactory } from '#input-field/index.ts';
import { CharacterCounter } from './CharacterCounter.tsx';
import type { ContainerProps } from './types.ts';

const { AdditionalInfo, InputContainer } = InputField.components;

type FrameProps = InputFieldFactory.InputFieldCompositionProps<ContainerProps>;

const Frame = ({ props, flags, factoryChildren }: FrameProps) => {
  const { inline = false, justifyContent = 'center', showCharacterCounter = false } = props;
  // `width` wins over `inline`: only an inline field without a width shrinks to its content, up to
  // 100%, and any other takes its `width` or the full one. `justifyContent` also aligns the column
  // below, which keeps it under the text.
  return (
    <Box
      styles={{
        flexDirection: 'column',
        overflow: 'hidden',
        ...(inline && props.width === undefined ? { alignSelf: 'flex-start', maxWidth: '100%' } : { width: props.width ?? '100%' }),
      }}
    >
      <InputContainer
        inlineStyles={{
          borderWidth: 0,
          boxShadow: 'none',
          maxHeight: '100%',
          backgroundColor: 'transparent',
          alignItems: 'flex-end',
          justifyContent,
        }}
      >
        {factoryChildren}
      </InputContainer>
      <Box styles={{ flexDirection: 'column', width: '100%', alignItems: justifyContent }}>
        {showCharacterCounter && !flags.isMasked && <CharacterCounter />}
        <AdditionalInfo />
      </Box>
    </Box>
  );
};

/** The field without a border that the block's parts stand in. */
export const Container = InputFieldFactory.createInputFieldComponent<ContainerProps>(Frame);
