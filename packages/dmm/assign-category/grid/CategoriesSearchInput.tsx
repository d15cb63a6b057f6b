import { Box } from '@component-factory/base';
import { SearchInput } from '@component-factory/components';
import { useTranslation } from 'react-i18next';
import { DmmFirebaseActionEventsCreators } from '#analytics/index.ts';
import { useAssignCategoryContext } from '../AssignCategoryContext.ts';

/** Milliseconds without a key until the text is searched for. */
const PAUSE = 300;

/** Finds categories by their names. */
export const CategoriesSearchInput = ({ onChange }: { onChange: (searchText: string) => void }) => {
  const { t } = useTranslation();
  const searchInputRef = useAssignCategoryContext((value) => value.searchInputRef);
  const isFromOneTransaction = useAssignCategoryContext((value) => value.isFromOneTransaction);
  const { assignCategory, changeCategory } = DmmFirebaseActionEventsCreators;
  return (
    <Box sx={{ bg: 'color_01.50', ph: 's6', pt: 's7', pb: 's3' }} styles={{ width: '100%' }}>
      <SearchInput
        ref={searchInputRef}
        label={t('DMM.categorization.search.placeholder')}
        debounceTime={PAUSE}
        onChangeValue={onChange}
        onFocus={() => (isFromOneTransaction ? changeCategory : assignCategory).search()}
      />
    </Box>
  );
};
