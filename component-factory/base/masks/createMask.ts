import { amountMask } from './amountMask.ts';
import { dateMask } from './dateMask.ts';
import { lengthMask } from './lengthMask.ts';
import type { Mask, MaskDefinition } from './types.ts';

export function createMask(definition: MaskDefinition): Mask {
  switch (definition.mask) {
    case 'amount':
      return amountMask(definition);
    case 'date':
      return dateMask(definition);
    case 'length':
      return lengthMask(definition);
  }
}
