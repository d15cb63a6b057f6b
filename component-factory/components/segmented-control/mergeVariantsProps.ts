import type { SegmentedControlVariant } from '@component-factory/base';
import { toMerged } from 'es-toolkit';
import type { CustomVariant } from './types.ts';

/** A theme's variant with the caller's colours over it. */
export const mergeVariantsProps = ({
  theme,
  custom = {},
}: {
  theme: SegmentedControlVariant;
  custom?: CustomVariant;
}): SegmentedControlVariant => toMerged(theme, custom);
