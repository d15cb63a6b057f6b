import { Box } from '@component-factory/base';
import { Link, Typography, type TypographyProps } from '@component-factory/components';
import { createLook, Drawer, type DrawerHandle } from '@vantor/core/screen-kit';
import { type RefObject, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, useWindowDimensions } from 'react-native';
import { CategoriesCarrouselType } from '#enums/CategoriesCarrouselType.ts';
import { useCategoriesWithExpenses } from '#widgets/spending-top/useCategoriesWithExpenses.ts';
import { DrawerCategoryInfo } from './DrawerCategoryInfo.tsx';
import { useIncomeCategories } from './useCategoriesWithIncome.ts';
import { useCategoryColors } from './useCategoryColors.ts';
import { useOpenCategory } from './useOpenCategory.ts';

interface DrawerCategoriesProps {
  mode: CategoriesCarrouselType;
  /** Opens the drawer. */
  drawerCategoriesRef: RefObject<DrawerHandle | null>;
}

const useTitleAppearance = createLook({ tvq: 'subtitle-100-04', qx: 'subtitle-200-01' } as const);
const useShowLinkToOpenDrawer = createLook({ tvq: false, qx: true });

const DrawerCategoryTitle = (props: TypographyProps) => <Typography {...props} appearance={useTitleAppearance()} />;

const OpenLink = ({ onPress }: { onPress: () => void }) => {
  const { t } = useTranslation();
  return (
    <Box styles={{ width: '100%', justifyContent: 'center' }} sx={{ mt: 's4' }}>
      <Link size="medium" variant="light" appearance="primary" middleContent={t('DMM.dashboard.showInList')} onPress={onPress} />
    </Box>
  );
};

/** All categories of the selected cycle in a list. The second brand shows a link to it. */
export const DrawerCategories = ({ mode, drawerCategoriesRef }: DrawerCategoriesProps) => {
  const showLinkToOpenDrawer = useShowLinkToOpenDrawer();
  const { t } = useTranslation();
  const { height } = useWindowDimensions();
  const { openCategory, canOpenCategory } = useOpenCategory();
  const colors = useCategoryColors().getColors(mode);
  const income = useIncomeCategories();
  const { categoriesWithExpenses } = useCategoriesWithExpenses();
  const isIncome = mode === CategoriesCarrouselType.INCOME;
  const categories = isIncome ? income : categoriesWithExpenses;
  const title = t(`DMM.drawerCategories.titleDrawer.${isIncome ? 'income' : 'outcome'}`);

  const chosen = useRef<string>(undefined);
  const choose = (categoryId: string) => {
    chosen.current = categoryId;
    drawerCategoriesRef.current?.hide();
  };
  const openChosen = () => {
    if (chosen.current) openCategory(chosen.current);
    chosen.current = undefined;
  };
  return (
    <>
      <Box sx={{ mb: 's4' }}>{showLinkToOpenDrawer && <OpenLink onPress={() => drawerCategoriesRef.current?.show()} />}</Box>
      <Drawer ref={drawerCategoriesRef} maxHeight={height * 0.6} dialog={{ label: title }} onCloseEnd={openChosen}>
        <ScrollView>
          <Box styles={{ flexDirection: 'column', paddingBottom: 100 }} sx={{ mh: 's7' }}>
            <DrawerCategoryTitle sx={{ ml: 's2', mb: 's6' }}>{title}</DrawerCategoryTitle>
            {categories.map((category, index) => (
              <DrawerCategoryInfo
                key={category.id}
                categoryInfo={category}
                ovalIconColor={colors[index] ?? colors[5]}
                showDividerLine={index < categories.length - 1}
                onPressCategoryItem={canOpenCategory(category.id) ? choose : undefined}
              />
            ))}
          </Box>
        </ScrollView>
      </Drawer>
    </>
  );
};
