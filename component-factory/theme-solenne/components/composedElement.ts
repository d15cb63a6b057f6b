import { composedElementSizes, type ComposedElementRecord } from '@component-factory/base/theme';
import { tokens } from '#tokens/index.ts';

const size = composedElementSizes(tokens, ({ container }) => container, { lineHeight: 1 });

/** Square elements are as round as the others. */
export const ComposedElementTheme: ComposedElementRecord = { shape: { round: { size }, square: { size } } };
