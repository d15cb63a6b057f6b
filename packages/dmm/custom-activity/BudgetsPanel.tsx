import { Box, type IconForm, type TypographyAppearance } from '@component-factory/base';
import { Link, Typography } from '@component-factory/components';
import { NavRight } from '@component-factory/icons/aurelle';
import { createLook } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { selectShownBudgetIds } from '#budgets/widget/budgetOrder.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';
import { useBudgetEntries } from './useBudgetEntries.tsx';

const useLook = createLook<{ title: TypographyAppearance; name: TypographyAppearance; linkIcon?: IconForm }>({
  tvq: { title: 'body-75-04', name: 'body-75-02', linkIcon: NavRight.Outline },
  qx: { title: 'microcopy-100-06', name: 'microcopy-100-06' },
});

/** The budgets that their card shows, and the way to change them. A press beside it closes the panel. */
export const BudgetsPanel = ({ onPress }: { onPress: () => void }) => {
  const { t } = useTranslation();
  const look = useLook();
  const { navigate } = useDmmNavigation();
  const entries = useBudgetEntries(useSelector(selectShownBudgetIds));
  return (
    <Box
      styles={{ flexDirection: 'column', gap: 12 }}
      sx={{ ph: 's6', pb: 's6' }}
      accessibility={{ native: { accessible: false } }}
      onPress={onPress}
    >
      <Typography appearance={look.title} colorToken="primary-light">
        {t('DMM.filter.category.title')}
      </Typography>
      {entries.map(({ id, widgetDetail }) => (
        <Box key={id} styles={{ alignItems: 'center', gap: 8 }}>
          {widgetDetail.icon}
          <Typography appearance={look.name} colorToken="primary-light" numberOfLines={1} styles={{ flexShrink: 1 }}>
            {widgetDetail.name}
          </Typography>
        </Box>
      ))}
      <Link
        size="small"
        middleContent={t('DMM.budgets.categoryBudgetDetail.editCategories')}
        endContent={look.linkIcon}
        onPress={() => navigate(DMMPaths.DMM_CUSTOM_BUDGET_WIDGET_ORDER)}
      />
    </Box>
  );
};
