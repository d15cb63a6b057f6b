import { Box } from '@component-factory/base';
import { Typography } from '@component-factory/components';
import { useSelector } from 'react-redux';
import { useGetMappingTypography } from '#components/amounts/useGetMappingTypography.ts';
import { RoundIcon } from '#components/round-icon/RoundIcon.tsx';
import { useCategoryIcon } from '#components/round-icon/useCategoryIcon.ts';
import { selectCategoryById, selectCategoryName, selectCustomCategoryById } from '#state/categories/selectors.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';

interface CategoryCellProps {
  categoryId: string;
  /** Of the grid. */
  columns: number;
  isSelected: boolean;
  onPress: () => void;
}

/** A category in a grid. */
export const CategoryCell = ({ categoryId, columns, isSelected, onPress }: CategoryCellProps) => {
  const appearance = useGetMappingTypography()['microcopy-100-06'];
  const name = useSelector((state: DmmRootState) => selectCategoryName(state, categoryId));
  const design = useSelector((state: DmmRootState) => selectCategoryById(state, { categoryId })?.categoryDesign);
  const ownPicture = useSelector((state: DmmRootState) => selectCustomCategoryById(state, categoryId)?.iconBase64);
  const { icon } = useCategoryIcon({ category: design });
  return (
    <Box
      onPress={onPress}
      accessibility={{ accessibilityRole: 'checkbox', accessibilityLabel: name, accessibilityState: { checked: isSelected } }}
      styles={{ flexDirection: 'column', alignItems: 'center', width: `${100 / columns}%`, gap: 4, paddingHorizontal: 2 }}
    >
      <RoundIcon
        size="large"
        color={isSelected ? 'color_02.100' : 'color_01.70'}
        icon={{ source: ownPicture ?? icon, svgProps: { fill: isSelected ? 'color_01.50' : 'color_01.400' } }}
      />
      <Typography appearance={appearance} numberOfLines={2} textAlign="center">
        {name}
      </Typography>
    </Box>
  );
};
