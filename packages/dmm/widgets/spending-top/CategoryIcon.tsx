import type { ColorValue, ImageSource } from '@component-factory/base';
import { ComposedElement } from '@component-factory/components';
import { useCategoryIcon } from '#components/round-icon/useCategoryIcon.ts';
import type { CategoryDesign } from '#enums/CategoryDesign.ts';

export interface CategoryIconProps {
  name?: string;
  /** Of a category of the bank's. */
  category?: CategoryDesign;
  /** The picture of a category of the customer's own. */
  customIcon?: ImageSource;
  customColor: ColorValue;
}

/** A category's bare icon. */
export const CategoryIcon = ({ name, category, customIcon, customColor }: CategoryIconProps) => {
  const { icon, color } = useCategoryIcon({ category });
  return (
    <ComposedElement
      size="xSmall"
      icon={{ source: icon ?? customIcon }}
      fill={icon ? color : customColor}
      accessibility={{ accessibilityRole: 'image', accessibilityLabel: name }}
    />
  );
};
