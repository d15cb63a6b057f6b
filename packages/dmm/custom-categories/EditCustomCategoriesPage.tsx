import { Box, useHandler } from '@component-factory/base';
import { Typography, type TypographyProps } from '@component-factory/components';
import { useFocusEffect } from '@react-navigation/native';
import { ContainerWhiteGrow, createLook } from '@vantor/core/screen-kit';
import { useCallback } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView } from 'react-native';
import { useSelector } from 'react-redux';
import { DmmFirebaseActionEventsCreators, DmmFirebaseScreenEventsCreators } from '#analytics/index.ts';
import { CategoriesGridIcon } from '#categories/CategoriesGridIcon.tsx';
import { CustomCategoriesIconCreate } from '#categories/CustomCategoriesIconCreate.tsx';
import { HeaderBase } from '#components/header/HeaderBase.tsx';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';
import { getCustomCategories, selectSortedCustomCategoriesIds } from '#state/categories/selectors.ts';
import { CustomCategoriesEmptyState } from './CustomCategoriesEmptyState.tsx';
import { useCustomCategorySorting } from './useCustomCategorySorting.ts';

type TextLook = Pick<TypographyProps, 'appearance' | 'styles' | 'sx'>;

const useLook = createLook<{ subtitle: TextLook; description: TextLook }>({
  tvq: {
    subtitle: { appearance: 'subtitle-100-04', sx: { mt: 's7' } },
    description: { appearance: 'body-100-02', sx: { mt: 's6' }, styles: { marginBottom: 36 } },
  },
  qx: {
    subtitle: { appearance: 'headline-75-02', sx: { mt: 's8' } },
    description: { appearance: 'body-200-01', sx: { mt: 's4' }, styles: { marginBottom: 28 } },
  },
});

const CustomCategories = () => {
  const { t } = useTranslation();
  const { navigate } = useDmmNavigation();
  const look = useLook();
  const { data } = useSelector(getCustomCategories);
  const { categoriesIdsFinalOrder } = useCustomCategorySorting(useSelector(selectSortedCustomCategoriesIds));

  const open = useHandler((id: string) => {
    const category = data[id];
    if (!category) return;
    DmmFirebaseActionEventsCreators.editCategories.select(category.name);
    navigate(DMMPaths.DMM_EDIT_CATEGORY, { category });
  });
  return (
    <ScrollView bounces={false} overScrollMode="never" showsVerticalScrollIndicator={false} keyboardShouldPersistTaps="handled">
      <Box styles={{ flexDirection: 'column' }} sx={{ mh: 's7' }}>
        <Typography {...look.subtitle}>{t('DMM.categorization.customCategorization.edit.subtitle')}</Typography>
        <Typography {...look.description}>{t('DMM.categorization.customCategorization.edit.description')}</Typography>
        <Box styles={{ flexWrap: 'wrap' }}>
          {categoriesIdsFinalOrder.map((id) => (
            <CategoriesGridIcon key={id} categoryId={id} isCustomCategory isSelected={false} enableLongPress onPress={open} />
          ))}
          <CustomCategoriesIconCreate />
        </Box>
      </Box>
    </ScrollView>
  );
};

/** The categories that the customer has created. */
export const EditCustomCategoriesPage = () => {
  const { t } = useTranslation();
  const hasCategories = useSelector(getCustomCategories).ids.length > 0;
  useFocusEffect(useCallback(() => DmmFirebaseScreenEventsCreators.editCategories(), []));
  return (
    <ContainerWhiteGrow>
      <HeaderBase iconLeft title={t('DMM.categorization.customCategorization.edit.title')} />
      {hasCategories ? <CustomCategories /> : <CustomCategoriesEmptyState />}
    </ContainerWhiteGrow>
  );
};
