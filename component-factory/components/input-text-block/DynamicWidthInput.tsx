/*
 * Draws the field's input on top of a hidden copy of its text, so that its width follows what is
 * shown. `useShownText` supplies the text, `TextRoom` turns it into a width, and the input, placed
 * absolutely, fills that room without adding to it.
 */
import { type ElementSizeKey, type FontWeightKey, useTypography } from '@component-factory/base';
import { InputField, InputFieldContext } from '#input-field/index.ts';
import { TextRoom } from './TextRoom.tsx';
import { useShownText } from './useShownText.ts';
import { useTextBlockLook } from './useTextBlockLook.ts';

const { InputComponent } = InputField.components;

type DynamicWidthInputProps = { size?: ElementSizeKey; fontWeight?: FontWeightKey };

/** An input as wide as its text. */
export const DynamicWidthInput = ({ size, fontWeight = 'base' }: DynamicWidthInputProps) => {
  const { props, styles } = InputFieldContext.useInputFieldContext();
  const { inputAppearance: appearance } = useTextBlockLook(size);
  // `readAgain` also runs on focus and blur, since a mask may rewrite the text then without a
  // change being reported.
  const { text, readAgain } = useShownText();
  // The hidden text gets the same appearance and weight; were the two to differ, the room would be
  // too narrow or too wide for the letters.
  const { fontFamily, fontWeight: faceWeight, fontSize, lineHeight, letterSpacing } = useTypography({ appearance, fontWeight });
  return (
    <TextRoom
      text={text}
      placeholder={props.placeholder}
      secureTextEntry={props.secureTextEntry}
      appearance={appearance}
      fontWeight={fontWeight}
    >
      <InputComponent
        appearance={appearance}
        onFocus={readAgain}
        onBlur={readAgain}
        styles={{
          position: 'absolute',
          bottom: 0,
          left: 0,
          width: '100%',
          minWidth: 0,
          margin: 0,
          fontFamily,
          fontWeight: faceWeight,
          fontSize,
          lineHeight,
          letterSpacing,
          height: lineHeight,
          color: styles.input.color,
        }}
      />
    </TextRoom>
  );
};
