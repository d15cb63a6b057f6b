import { useColorToken } from '@component-factory/base';
import { useDesignSystemTheme } from '@vantor/core/screen-kit';
import type { CategoryDesign } from '#enums/CategoryDesign.ts';
import { Icons } from './Icons.ts';

interface CategoryIconOptions {
  /** Without one, there are only the colours. */
  category?: CategoryDesign;
  showBackground?: boolean;
  outline?: boolean;
}

/** A category's icon and colours in the current theme. */
export const useCategoryIcon = ({ category, showBackground = true, outline = true }: CategoryIconOptions) => {
  const { icons, color, backgroundColor } = Icons[useDesignSystemTheme().themeName];
  const toColor = useColorToken();
  return {
    icon: category && icons[category]?.[outline ? 'outline' : 'default'],
    color: toColor(color),
    backgroundColor: showBackground ? toColor(backgroundColor) : undefined,
  };
};
