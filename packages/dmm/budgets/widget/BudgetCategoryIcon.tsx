import { Box } from '@component-factory/base';
import { useSelector } from 'react-redux';
import { RoundIcon } from '#components/round-icon/RoundIcon.tsx';
import { useCategoryIcon } from '#components/round-icon/useCategoryIcon.ts';
import { selectCategoryById, selectCategoryName, selectCustomCategoryById } from '#state/categories/selectors.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';

/** A category's symbol for the middle of its ring. */
export const BudgetCategoryIcon = ({ categoryId }: { categoryId: string }) => {
  const category = useSelector((state: DmmRootState) => selectCategoryById(state, { categoryId })?.categoryDesign);
  const picture = useSelector((state: DmmRootState) => selectCustomCategoryById(state, categoryId)?.iconBase64);
  const name = useSelector((state: DmmRootState) => selectCategoryName(state, categoryId));
  const source = useCategoryIcon({ category }).icon ?? picture;
  return (
    source && (
      <Box accessibility={{ accessibilityRole: 'image', accessibilityLabel: name, native: { accessible: true } }}>
        <RoundIcon size="large" icon={{ source, svgProps: { fill: 'color_01.300' } }} color="color_01.50" />
      </Box>
    )
  );
};
