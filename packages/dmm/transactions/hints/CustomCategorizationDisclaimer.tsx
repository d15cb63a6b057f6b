import { Box } from '@component-factory/base';
import { CoachMark } from '@component-factory/components';
import { useTranslation } from 'react-i18next';
import { useDispatch, useSelector } from 'react-redux';
import { DMMActions } from '#state/actions.ts';
import { getHasUsedPersonalizedCategories, getIsOffPersonalizedCategories } from '#state/categories/selectors.ts';

/** Introduces categories of one's own, until the customer knows them. */
export const CustomCategorizationDisclaimer = () => {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const isKnown = useSelector(getHasUsedPersonalizedCategories);
  const isOff = useSelector(getIsOffPersonalizedCategories);
  if (isKnown || isOff) return null;
  return (
    <Box sx={{ ph: 's5' }}>
      <CoachMark
        variant="light"
        width="100%"
        arrowPlacement="bottom"
        title={t('DMM.categorization.customCategorization.disclaimer.title')}
        description={t('DMM.categorization.customCategorization.disclaimer.description')}
        onCloseButtonPress={() => dispatch(DMMActions.categories.setHasUsedPersonalizedCategoriesRequest())}
      />
    </Box>
  );
};
