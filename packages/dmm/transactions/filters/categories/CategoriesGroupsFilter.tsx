import { Box } from '@component-factory/base';
import { Chip } from '@component-factory/components';
import { xor } from 'es-toolkit';
import { useTranslation } from 'react-i18next';
import { ScrollView } from 'react-native';
import { useSelector } from 'react-redux';
import { CategoriesGroupsTitles, categoryGroups } from '#categories/CategoriesGroupsTitles.ts';
import { CategoryGroupFilterBlock } from '#categories/CategoryGroupFilterBlock.tsx';
import { useCategorySearch } from '#categories/useCategorySearch.ts';
import type { CategoryGroup } from '#enums/CategoryGroup.ts';
import { getCustomCategories } from '#state/categories/selectors.ts';
import type { FiltersDraft } from '../draft.ts';
import { SectionTitle } from '../SectionTitle.tsx';

type Choice = Pick<FiltersDraft, 'categoryIds' | 'categoryGroup'>;

interface GroupChipsProps {
  chosen?: CategoryGroup;
  onChoose: (group: CategoryGroup) => void;
}

const GroupChips = ({ chosen, onChoose }: GroupChipsProps) => {
  const { t } = useTranslation();
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} keyboardShouldPersistTaps="handled">
      <Box sx={{ ph: 's7', gap: 's5' }}>
        {categoryGroups.map((group) => (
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

/** A whole group of categories or single ones: the choice of one gives up the other. */
export const CategoriesGroupsFilter = ({ categoryIds, categoryGroup, onChoose }: Choice & { onChoose: (choice: Choice) => void }) => {
  const { t } = useTranslation();
  const idsByGroup = useCategorySearch('');
  const customCategories = useSelector(getCustomCategories);
  const shownGroups = categoryGroups.filter((group) => idsByGroup[group].length > 0);
  return (
    <Box styles={{ flexDirection: 'column' }}>
      <Box sx={{ ph: 's7', mb: 's6' }}>
        <SectionTitle>{t('DMM.filter.category.title')}</SectionTitle>
      </Box>
      <GroupChips
        chosen={categoryGroup}
        onChoose={(group) => onChoose({ categoryIds: [], categoryGroup: group === categoryGroup ? undefined : group })}
      />
      <Box styles={{ flexDirection: 'column' }}>
        {shownGroups.map((group) => (
          <CategoryGroupFilterBlock
            key={group}
            title={t(CategoriesGroupsTitles[group])}
            categoryIds={idsByGroup[group]}
            selectedCategoriesIds={categoryIds}
            customCategoriesData={customCategories.data}
            categoryGroup={group}
            showDivider={group !== shownGroups.at(-1)}
            onCategoryPress={(id) => onChoose({ categoryIds: xor(categoryIds, [id]), categoryGroup: undefined })}
          />
        ))}
      </Box>
    </Box>
  );
};
