import { Box, type SearchInputSurface, useColorToken, useThemeSelector } from '@component-factory/base';
import { type InputFieldProps, InputFieldFactory } from '#input-field/index.ts';
import { ClearButton, ElementSlot, InputComponent, InputContainer } from '#input-field/InputFieldComponents.ts';

type Own = {
  /** What the field stands on. */
  surface?: SearchInputSurface;
};
export type SearchInputProps = InputFieldProps & Own;

const Arrangement = ({ props, flags }: InputFieldFactory.InputFieldCompositionProps<Own>) => {
  const record = useThemeSelector(({ searchInput }) => searchInput, { componentName: 'SearchInput' });
  const toColor = useColorToken();
  if (!record) return null;

  const { surface = 'light', size, startElement, width = '100%' } = props;
  const { container, clearButton, startElement: Glyph, inputColor, placeholderColor } = record.searchInputParts({ surface, size, flags });
  const { borderWidth, boxShadow, borderColor, ...sx } = container;
  return (
    <Box styles={{ flexDirection: 'column', flex: 1, width }}>
      <InputContainer
        sx={{ br: 'full', ...sx }}
        styles={{ borderWidth }}
        inlineStyles={{ borderColor: toColor(borderColor), ...(boxShadow && { boxShadow }) }}
      >
        <ElementSlot start element={startElement ?? <Glyph />} />
        <InputComponent
          placeholderTextColor={placeholderColor && toColor(placeholderColor)}
          styles={{ marginLeft: 0, ...(inputColor && { color: toColor(inputColor) }) }}
        />
        <ClearButton {...clearButton} />
      </InputContainer>
    </Box>
  );
};

/** A field for the words to search for. */
export const SearchInput = InputFieldFactory.createInputFieldComponent<Own>(Arrangement, {
  size: 'medium',
  debounceTime: 200,
  forceClearWhenHasValue: true,
});
