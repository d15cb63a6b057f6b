import { Box, useHandler } from '@component-factory/base';
import { Badge, ComposedElement, DividerLine, Typography } from '@component-factory/components';
import { ChevronDown, ChevronUp } from '@component-factory/icons/solenne';
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { useGetMappingTypography } from '#components/amounts/useGetMappingTypography.ts';
import type { CategoryGroup } from '#enums/CategoryGroup.ts';
import { getCategoriesDefinitions } from '#state/categories/selectors.ts';
import type { PersonalizedCategory } from '#state/categories/types.ts';
import { CategoriesGridIcon } from './CategoriesGridIcon.tsx';
import { CustomCategoriesIconCreate } from './CustomCategoriesIconCreate.tsx';
import { isInGroup } from './isInGroup.ts';

export interface CategoryGroupFilterBlockProps {
  /** The group's, translated. */
  title: string;
  /** The cells, in this order. */
  categoryIds: readonly string[];
  selectedCategoriesIds: readonly string[];
  /** The customer's own, by id. */
  customCategoriesData: Readonly<Record<string, PersonalizedCategory>>;
  categoryGroup: CategoryGroup;
  onCategoryPress: (categoryId: string) => void;
  /** A line closes the block. */
  showDivider?: boolean;
  /** The block can be folded; it then counts its selected categories. */
  showChevron?: boolean;
  /** The last cell creates a category. */
  showCreateCategoryIcon?: boolean;
  /** A long press on one of the customer's own offers to edit or delete it. */
  enableLongPress?: boolean;
}

/** A group of categories to choose from. */
export const CategoryGroupFilterBlock = ({
  title,
  categoryIds,
  selectedCategoriesIds,
  customCategoriesData,
  categoryGroup,
  onCategoryPress,
  showDivider = true,
  showChevron = true,
  showCreateCategoryIcon = false,
  enableLongPress = false,
}: CategoryGroupFilterBlockProps) => {
  const { 'body-100-03': appearance } = useGetMappingTypography();
  const definitions = useSelector(getCategoriesDefinitions).data;
  const [isOpen, setIsOpen] = useState(true);
  const press = useHandler(onCategoryPress); // so that only cells that change are drawn again
  const count = selectedCategoriesIds.filter((id) => isInGroup(id, categoryGroup, customCategoriesData)).length;
  return (
    <Box styles={{ flexDirection: 'column', marginTop: 40 }} sx={{ mh: 's7' }}>
      <Box styles={{ justifyContent: 'space-between', alignItems: 'center', paddingBottom: 12 }}>
        <Box styles={{ height: 24, gap: 6, alignItems: 'center', flexShrink: 1 }}>
          <Typography appearance={appearance}>{title}</Typography>
          {!isOpen && count > 0 && <Badge.Number label={`${count}`} />}
        </Box>
        {showChevron && (
          <Box styles={{ width: 36, justifyContent: 'center' }}>
            <ComposedElement
              size="xSmall"
              fill="color_01.500"
              icon={{ source: isOpen ? ChevronUp.Fill : ChevronDown.Fill }}
              onPress={() => setIsOpen(!isOpen)}
              accessibility={{ accessibilityLabel: title, accessibilityState: { expanded: isOpen } }}
            />
          </Box>
        )}
      </Box>
      {isOpen && (
        <Box styles={{ flexWrap: 'wrap' }} sx={{ mt: 's7' }}>
          {categoryIds.map((id) => {
            const isCustomCategory = customCategoriesData[id]?.categoryGroup === categoryGroup;
            return (
              <CategoriesGridIcon
                key={id}
                categoryId={id}
                isCustomCategory={isCustomCategory}
                defaultCategory={isCustomCategory ? undefined : definitions[id]}
                isSelected={selectedCategoriesIds.includes(id)}
                enableLongPress={enableLongPress}
                role="checkbox"
                onPress={press}
              />
            );
          })}
          {showCreateCategoryIcon && <CustomCategoriesIconCreate shouldNavigateToEditCustomCategories />}
        </Box>
      )}
      {showDivider && <DividerLine />}
    </Box>
  );
};
