import type { AvailableLanguages } from '#texts/AvailableLanguages.ts';
import { amountMask } from './amountMask.ts';
import { dateMask } from './dateMask.ts';
import { lengthMask } from './lengthMask.ts';
import type { Mask, MaskDefinition } from './types.ts';

/** The language is that of whoever writes into the field. */
export function createMask(definition: MaskDefinition, language?: AvailableLanguages): Mask {
  switch (definition.mask) {
    case 'amount':
      return amountMask(definition, language);
    case 'date':
      return dateMask(definition);
    case 'length':
      return lengthMask(definition);
  }
}
