import type { ColorToken, ElementSizeKey, SpacingToken, TypographyAppearance } from '../tokens.ts';
import type { InputFieldSize } from './inputField.ts';

export type SegmentedInputMeasures = { width: ElementSizeKey; contentFontSize: number; labelAppearance?: TypographyAppearance };
export type SegmentedInputRecord = {
  label: { pb: SpacingToken | ElementSizeKey; color: ColorToken };
  borderRadius?: ElementSizeKey;
  size: Record<InputFieldSize, SegmentedInputMeasures>;
};
