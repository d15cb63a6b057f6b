/*
 * Looks up the theme's measures for the block's parts, and fails early if the theme has none.
 */
import { assertDefined, type ElementSizeKey, useThemeSelector } from '@component-factory/base';
import { nearestSize } from '#look/index.ts';

/** The measures of the block's parts at a size. */
export const useTextBlockLook = (size: ElementSizeKey = 'xxLarge') => {
  const record = useThemeSelector(({ inputTextBlock }) => inputTextBlock, { componentName: 'InputTextBlock' });
  assertDefined(record, 'The theme of InputTextBlock');
  // `xxLarge` steps in when no near size is found; `Action` is the same at every size.
  return { ...(nearestSize(record.size, size) ?? record.size.xxLarge), Action: record.defaultActionElement };
};
