import type { SxRecord } from '#styles/types.ts';
import type { IconForm } from '../../icon/types.ts';
import type { ColorToken, ElementSizeKey } from '../tokens.ts';
import type { CloseButtonAppearance } from './closeButton.ts';

export type SearchInputSurface = 'light' | 'neutral' | 'dark';
export type SearchInputParts = {
  container: SxRecord & { borderColor: ColorToken | 'transparent'; borderWidth: number; boxShadow?: string };
  clearButton: { size: ElementSizeKey; appearance?: CloseButtonAppearance };
  startElement: IconForm;
  inputColor?: ColorToken;
  placeholderColor?: ColorToken;
};

export type SearchInputRecord = {
  /** The look of the field's parts in its present state. */
  searchInputParts: (field: {
    surface?: SearchInputSurface;
    size?: ElementSizeKey;
    flags: Partial<Record<'isFocused' | 'isFilled' | 'isDisabled', boolean>>;
  }) => SearchInputParts;
};
