import { composedElementSizes, type ComposedElementRecord } from '@component-factory/base/theme';
import { tokens } from '#tokens/index.ts';

export const ComposedElementTheme: ComposedElementRecord = {
  shape: {
    round: { size: composedElementSizes(tokens, ({ container }) => container) },
    // The smallest sizes have no corner of their own and stay round.
    square: { size: composedElementSizes(tokens, ({ container, borderRadius }) => borderRadius || container) },
  },
};
