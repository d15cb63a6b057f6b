import { createMask } from './createMask.ts';
import type { Mask, MaskDefinition, MaskValue } from './types.ts';

export type MaskedValues = {
  /** The text as the field shows it. */
  displayValue: string;
  /** The text without the mask's formatting; of an amount, a plain number. */
  unmaskedValue: string;
  /** The value as a number or a date. */
  typedValue: string | number | Date | undefined;
  rawValue: string;
};

export const maskedValues = (mask: Mask, content: string): MaskedValues => ({
  displayValue: mask.display(content),
  unmaskedValue: mask.unmasked(content),
  typedValue: mask.typed(content),
  rawValue: mask.display(content),
});

/** What a field with this mask would hold for a value. */
export function resolveMask(value: MaskValue, definition: MaskDefinition): MaskedValues {
  const mask = createMask(definition);
  return maskedValues(mask, mask.read(value));
}
