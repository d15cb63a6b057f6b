import { Box, type IconForm, type TypographyAppearance } from '@component-factory/base';
import { ComposedElement, DividerLine, Typography } from '@component-factory/components';
import { Income, InvestSaving, Outcome } from '@component-factory/icons/aurelle';
import { GraphStatsAscend, RArrowDown1, RArrowUp1 } from '@component-factory/icons/solenne';
import { createLook, Drawer } from '@vantor/core/screen-kit';
import { Fragment } from 'react';
import { useTranslation } from 'react-i18next';
import { DmmFirebaseActionEventsCreators } from '#analytics/index.ts';
import { CategoryGroup } from '#enums/CategoryGroup.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';
import { categoryTypes } from './categoryTypes.ts';
import { useSetHasUsedPersonalizedCategories } from './useSetHasUsedPersonalizedCategories.ts';

export interface CategoryTypeModalProps {
  showCategoryTypeModal: boolean;
  /** Asks to show or hide it. */
  onShowCategoryTypeModal: (isShown: boolean) => void;
  /** Tells the chosen type in place of going on to the icon of a new category. */
  editMode?: boolean;
  onChangeCategoryType?: (type: CategoryGroup) => void;
}

interface Look {
  title: TypographyAppearance;
  item: TypographyAppearance;
  icons: Readonly<Record<CategoryGroup, IconForm>>;
}

const useLook = createLook<Look>({
  tvq: {
    title: 'subtitle-100-04',
    item: 'body-100-02',
    icons: { Expenses: Outcome.Outline, Income: Income.Outline, InvestmentsAndSavings: InvestSaving.Outline },
  },
  qx: {
    title: 'subtitle-200-01',
    item: 'body-100-01',
    icons: { Expenses: RArrowUp1.Outline, Income: RArrowDown1.Outline, InvestmentsAndSavings: GraphStatsAscend.Outline },
  },
});

const types = [CategoryGroup.Expenses, CategoryGroup.Income, CategoryGroup.InvestmentsAndSavings];

/** Asks which type of category the customer wants. */
export const CategoryTypeModal = (props: CategoryTypeModalProps) => {
  const { showCategoryTypeModal, onShowCategoryTypeModal, editMode = false, onChangeCategoryType } = props;
  const { t } = useTranslation();
  const { navigate } = useDmmNavigation();
  const { triggerPersonalizedCategoriesStatus } = useSetHasUsedPersonalizedCategories();
  const look = useLook();
  const title = t('DMM.customCategories.categoryTypeModal.title');

  const leave = () => {
    triggerPersonalizedCategoriesStatus();
    onShowCategoryTypeModal(false);
  };
  const choose = (categoryType: CategoryGroup) => {
    if (!showCategoryTypeModal) return; // chosen already
    DmmFirebaseActionEventsCreators.createCategory.create(t(categoryTypes[categoryType]));
    leave();
    if (editMode) onChangeCategoryType?.(categoryType);
    else navigate(DMMPaths.DMM_NEW_CATEGORY_ICON, { categoryType });
  };
  return (
    <Drawer visible={showCategoryTypeModal} dialog={{ label: title }} onPressOverlay={leave} onEndDrag={leave}>
      <Box styles={{ flexDirection: 'column' }} sx={{ ph: 's7', bg: 'color_01.50' }}>
        <Typography appearance={look.title} colorToken="primary-light" sx={{ mb: 's6' }}>
          {title}
        </Typography>
        {types.map((type, index) => (
          <Fragment key={type}>
            {index > 0 && <DividerLine />}
            <Box
              onPress={() => choose(type)}
              accessibility={{ accessibilityRole: 'button' }}
              styles={{ alignItems: 'center' }}
              sx={{ pv: 's6' }}
            >
              <ComposedElement size="xSmall" fill="color_01.500" icon={{ source: look.icons[type] }} sx={{ mh: 's4' }} />
              <Typography appearance={look.item} colorToken="primary-light">
                {t(categoryTypes[type])}
              </Typography>
            </Box>
          </Fragment>
        ))}
      </Box>
    </Drawer>
  );
};
