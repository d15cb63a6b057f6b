import { Box, type ElementSizeKey, type FontWeightKey, Text, unicode, useTypography } from '@component-factory/base';
import { InputField, InputFieldContext } from '#input-field/index.ts';
import { useShownText } from './useShownText.ts';
import { useTextBlockLook } from './useTextBlockLook.ts';

const { InputComponent } = InputField.components;

/** The room that the caret takes behind the text. */
const CARET = 2;

type DynamicWidthInputProps = { size?: ElementSizeKey; fontWeight?: FontWeightKey };

/** An input as wide as its text: it lies over a hidden text that makes the room. */
export const DynamicWidthInput = ({ size, fontWeight = 'base' }: DynamicWidthInputProps) => {
  const { props, styles } = InputFieldContext.useInputFieldContext();
  const { inputAppearance: appearance } = useTextBlockLook(size);
  const { text, readAgain } = useShownText();
  const { fontFamily, fontWeight: faceWeight, fontSize, lineHeight, letterSpacing } = useTypography({ appearance, fontWeight });
  const sized = (props.secureTextEntry ? '•'.repeat(text.length) : text) || props.placeholder || '0';
  return (
    <Box styles={{ position: 'relative', flexShrink: 1, minWidth: 0, maxWidth: '100%', overflow: 'hidden' }}>
      <Text
        appearance={appearance}
        fontWeight={fontWeight}
        numberOfLines={1}
        ellipsisType="tail"
        styles={{ opacity: 0, minWidth: 0, flexShrink: 1, paddingRight: CARET }}
        native={{ attributes: { 'aria-hidden': true } }}
      >
        {sized.replaceAll(' ', unicode.NBSP)}
      </Text>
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
    </Box>
  );
};
