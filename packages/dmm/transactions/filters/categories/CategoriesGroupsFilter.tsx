import { Box, useScreenDimensions } from '@component-factory/base';
import { Chip, DividerLine, Typography } from '@component-factory/components';
import { compact, xor } from 'es-toolkit';
import { useTranslation } from 'react-i18next';
import { ScrollView } from 'react-native';
import { useSelector } from 'react-redux';
import { CategoriesGroupsTitles } from '#categories/CategoriesGroupsTitles.ts';
import { useGetMappingTypography } from '#components/amounts/useGetMappingTypography.ts';
import { CategoryGroup } from '#enums/CategoryGroup.ts';
import {
  selectAllIncomeSortedCategoriesIds,
  selectAllInvestmentsAndSavingsSortedCategoriesIds,
  selectAllOutcomeSortedCategoriesIds,
  selectCategoryNameByIds,
} from '#state/categories/selectors.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import type { FiltersDraft } from '../draft.ts';
import { SectionTitle } from '../SectionTitle.tsx';
import { CategoryCell } from './CategoryCell.tsx';
import { getColumns } from './getColumns.ts';

type Choice = Pick<FiltersDraft, 'categoryIds' | 'categoryGroup'>;

const GROUPS = [CategoryGroup.Income, CategoryGroup.Expenses, CategoryGroup.InvestmentsAndSavings];

/** The categories of each group, by name. */
const useCategoriesOfGroups = (): Record<CategoryGroup, string[]> => ({
  Income: useSelector(selectAllIncomeSortedCategoriesIds).allIncomeCategoriesSortedIds,
  Expenses: useSelector(selectAllOutcomeSortedCategoriesIds).allOutcomeCategoriesSortedIds,
  InvestmentsAndSavings: useSelector(selectAllInvestmentsAndSavingsSortedCategoriesIds).allInvestmentsAndSavingsCategoriesSortedIds,
});

interface GroupChipsProps {
  chosen?: CategoryGroup;
  onChoose: (group: CategoryGroup) => void;
}

const GroupChips = ({ chosen, onChoose }: GroupChipsProps) => {
  const { t } = useTranslation();
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} keyboardShouldPersistTaps="handled">
      <Box sx={{ ph: 's7', gap: 's5' }}>
        {GROUPS.map((group) => (
          <Chip
            key={group}
            size="medium"
            label={t(CategoriesGroupsTitles[group])}
            selected={group === chosen}
            onPress={() => onChoose(group)}
          />
        ))}
      </Box>
    </ScrollView>
  );
};

/** Between the grid and the edges of the screen, both together. */
const MARGINS = 32;

/** A whole group of categories or single ones: the choice of one gives up the other. */
export const CategoriesGroupsFilter = ({ categoryIds, categoryGroup, onChoose }: Choice & { onChoose: (choice: Choice) => void }) => {
  const { t } = useTranslation();
  const groupAppearance = useGetMappingTypography()['body-100-03'];
  const categoriesOfGroups = useCategoriesOfGroups();
  const { width } = useScreenDimensions();
  const names = useSelector((state: DmmRootState) => selectCategoryNameByIds(state, Object.values(categoriesOfGroups).flat()));
  const columns = getColumns(compact(names), width - MARGINS);
  return (
    <Box styles={{ flexDirection: 'column' }} sx={{ gap: 's6' }}>
      <Box sx={{ ph: 's7' }}>
        <SectionTitle>{t('DMM.filter.category.title')}</SectionTitle>
      </Box>
      <GroupChips
        chosen={categoryGroup}
        onChoose={(group) => onChoose({ categoryIds: [], categoryGroup: group === categoryGroup ? undefined : group })}
      />
      {GROUPS.filter((group) => categoriesOfGroups[group].length > 0).map((group, index) => (
        <Box key={group} styles={{ flexDirection: 'column' }} sx={{ ph: 's7', gap: 's6' }}>
          {index > 0 && <DividerLine />}
          <Typography appearance={groupAppearance}>{t(CategoriesGroupsTitles[group])}</Typography>
          <Box styles={{ flexWrap: 'wrap', rowGap: 16, marginHorizontal: -8 }}>
            {categoriesOfGroups[group].map((id) => (
              <CategoryCell
                key={id}
                categoryId={id}
                columns={columns}
                isSelected={categoryIds.includes(id)}
                onPress={() => onChoose({ categoryIds: xor(categoryIds, [id]), categoryGroup: undefined })}
              />
            ))}
          </Box>
        </Box>
      ))}
    </Box>
  );
};
