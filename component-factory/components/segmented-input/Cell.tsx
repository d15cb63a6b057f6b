import { Box, type ElementSizeKey, Text, withTheme, type WithTheme } from '@component-factory/base';
import { InputFieldTheme } from '#input-field/index.ts';
import { nearestSize } from '#look/index.ts';

type CellProps = {
  size: ElementSizeKey;
  /** The size of the input field whose frame the cell has. */
  fieldSize: ElementSizeKey;
  character?: string;
  isSecret: boolean;
  isFocused: boolean;
  label?: string | number;
};

const ThemedCell = ({
  theme,
  size,
  fieldSize,
  character,
  isSecret,
  isFocused,
  label,
}: CellProps & { theme: WithTheme<'segmentedInput'> }) => {
  const { label: labelSx, borderRadius, size: sizes } = theme.segmentedInput;
  const measures = nearestSize(sizes, size);
  const field = InputFieldTheme.useInputFieldTheme()({ size: fieldSize, isFocused, isFilled: character !== undefined });
  const { containerBackgroundColor, containerBorderColor, containerBoxShadow, inputColor } = field.color;
  return (
    <Box styles={{ flexDirection: 'column', alignItems: 'center', flexShrink: 1 }}>
      {label !== undefined && (
        <Box sx={{ pb: labelSx.pb }}>
          <Text appearance={measures?.labelAppearance} color={labelSx.color}>
            {label}
          </Text>
        </Box>
      )}
      <Box
        styles={{
          alignItems: 'center',
          justifyContent: 'center',
          maxWidth: '100%',
          height: field.size.containerSize,
          borderWidth: field.size.containerBorderWidth,
          borderStyle: 'solid',
          borderColor: containerBorderColor,
          backgroundColor: containerBackgroundColor,
          boxShadow: containerBoxShadow,
        }}
        sx={{ width: measures?.width, br: borderRadius ?? field.size.containerBorderRadius }}
      >
        {isSecret && character ? (
          <Box sx={{ size: 'micro', br: 'full', bg: inputColor }} />
        ) : (
          <Text fontSize={measures?.contentFontSize} fontWeight={field.size.contentFontWeight} color={inputColor}>
            {character}
          </Text>
        )}
      </Box>
    </Box>
  );
};

/** The place of one character. */
export const Cell = withTheme('segmentedInput')(ThemedCell);
