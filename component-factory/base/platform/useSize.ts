import { useTheme } from '#theme/access/useTheme.ts';
import { missingProvider } from '#theme/access/missingProvider.ts';
import type { ElementSizeEntry, ElementSizeKey } from '#theme/tokens.ts';

/** The theme's measures of an element size. */
export const useSize = (): ((key: ElementSizeKey) => ElementSizeEntry) => {
  const theme = useTheme();
  if (!theme) throw missingProvider();
  return (key) => theme.elementSize[key];
};

export const useElementSize = (key: ElementSizeKey): ElementSizeEntry => useSize()(key);

/** Whether an element is as long as its size's container or as the content within. */
export type SizeVariant = 'concentric' | 'containerSize' | 'contentSize';

/** The length of an element with room to be touched; nothing without a size. */
export const useElementSizeWithTarget = ({ size, sizeVariant }: { size?: ElementSizeKey; sizeVariant?: SizeVariant }) => {
  const sizeOf = useSize();
  if (size === undefined) return undefined;
  const { container, content, touchTarget } = sizeOf(size);
  return (sizeVariant === 'contentSize' ? content : container) + 2 * touchTarget;
};
