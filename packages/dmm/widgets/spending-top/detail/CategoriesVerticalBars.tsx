import { Box, type ElementSizeKey, type FontWeightKey, type TypographyAppearance } from '@component-factory/base';
import { TextBlock, Typography } from '@component-factory/components';
import { createLook, useDatesText } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { useCycleName } from '#cycles/useCycleName.ts';
import { selectSelectedCycleId } from '#state/base/selectors.ts';
import { selectSelectedCycleContext, selectSpentAmount } from '#state/cycles/selectors.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { useExpensesBars } from '../useExpensesBars.ts';
import { VerticalChartBars } from '../VerticalChartBars.tsx';

interface Look {
  month: TypographyAppearance;
  dates: TypographyAppearance;
  label: TypographyAppearance;
  total: { size: ElementSizeKey; fontWeight?: FontWeightKey };
}

const useLook = createLook<Look>({
  tvq: { month: 'subtitle-200-04', dates: 'microcopy-50-05', label: 'microcopy-100-03', total: { size: 'xxLarge' } },
  qx: {
    month: 'subtitle-200-01',
    dates: 'microcopy-100-06',
    label: 'microcopy-75-03',
    total: { size: 'small', fontWeight: 'strong' },
  },
});

/** Fewer fit on any phone. */
const MIN_CATEGORIES_TO_SCROLL = 7;

/** The selected cycle, what it cost, and a bar for each category's share. */
export const CategoriesVerticalBars = () => {
  const { t } = useTranslation();
  const look = useLook();
  const toName = useCycleName();
  const { toDateText } = useDatesText();
  const cycle = useSelector(selectSelectedCycleContext);
  const spentAmount = useSelector((state: DmmRootState) => selectSpentAmount(state, selectSelectedCycleId(state)));
  const bars = useExpensesBars();
  return (
    <>
      <Box sx={{ ph: 's7', pt: 's6', pb: 's8' }} styles={{ flexDirection: 'column', alignItems: 'flex-start' }}>
        {cycle && (
          <>
            <Typography appearance={look.month} colorToken="primary-light">
              {toName(cycle)}
            </Typography>
            <Typography appearance={look.dates} colorToken="secondary-light">
              {toDateText(cycle.startDate, cycle.endDate)}
            </Typography>
          </>
        )}
        <Typography appearance={look.label} colorToken="secondary-light" sx={{ mt: 's7' }}>
          {t('DMM.dashboard.detailsView.totalSpentTitle.present')}
        </Typography>
        <TextBlock.Currency {...look.total} floatValue={spentAmount} currency={t('DMM.suffixValue')} />
      </Box>
      <VerticalChartBars items={bars} scrollEnabled={bars.length >= MIN_CATEGORIES_TO_SCROLL} />
    </>
  );
};
