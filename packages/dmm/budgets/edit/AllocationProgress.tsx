import { Box, type ColorValue, type TypographyAppearance, type TypographyColorToken } from '@component-factory/base';
import { ProgressBar, Typography } from '@component-factory/components';
import { createLook } from '@vantor/core/screen-kit';
import { round } from 'es-toolkit';
import { useTranslation } from 'react-i18next';
import { useBudgetAmountText } from '../figures/useBudgetAmountText.ts';

interface AllocationProgressProps {
  generalBudget: number;
  /** What the categories' budgets come to. */
  allocated: number;
}

interface Look {
  progressBarSize: 'micro' | 'nano';
  progressBarLeftLabelAppearance: TypographyAppearance;
  progressBarRightLabelAppearance: TypographyAppearance;
  progressBarRightLabelColorTokenDefault: TypographyColorToken;
  progressBarRightLabelColorTokenExceeded: TypographyColorToken;
  exceededBar: ColorValue;
}

const useLook = createLook<Look>({
  tvq: {
    progressBarSize: 'micro',
    progressBarLeftLabelAppearance: 'body-100-03',
    progressBarRightLabelAppearance: 'microcopy-100-03',
    progressBarRightLabelColorTokenDefault: 'feedback-disabled-200',
    progressBarRightLabelColorTokenExceeded: 'feedback-error-light',
    exceededBar: 'color_03.100',
  },
  qx: {
    progressBarSize: 'nano',
    progressBarLeftLabelAppearance: 'body-100-01',
    progressBarRightLabelAppearance: 'microcopy-100-01',
    progressBarRightLabelColorTokenDefault: 'secondary-02-light',
    progressBarRightLabelColorTokenExceeded: 'feedback-error-200',
    exceededBar: 'color_04.100',
  },
});

/** How much of the overall budget the categories' budgets take. */
export const AllocationProgress = ({ generalBudget, allocated }: AllocationProgressProps) => {
  const { t } = useTranslation();
  const toText = useBudgetAmountText();
  const look = useLook();
  const rest = round(generalBudget - allocated, 2);
  const hasExceeded = rest < 0;
  const write = (key: 'distributed' | 'exceeded' | 'remain', amount: number) =>
    t(`DMM.budgets.editBudget.${key}`, { value: toText(amount), suffix: t('DMM.suffixValue') });

  return (
    <Box styles={{ flexDirection: 'column', width: '100%' }} sx={{ gap: 's4' }}>
      <Box styles={{ flexWrap: 'wrap', justifyContent: 'space-between', alignItems: 'baseline' }}>
        <Typography appearance={look.progressBarLeftLabelAppearance}>{write('distributed', allocated)}</Typography>
        <Typography
          appearance={look.progressBarRightLabelAppearance}
          colorToken={hasExceeded ? look.progressBarRightLabelColorTokenExceeded : look.progressBarRightLabelColorTokenDefault}
        >
          {write(hasExceeded ? 'exceeded' : 'remain', Math.abs(rest))}
        </Typography>
      </Box>
      <ProgressBar
        animated
        size={look.progressBarSize}
        progress={(100 * allocated) / generalBudget}
        containerProps={{ width: '100%', bg: 'color_01.80' }}
        contentProps={{ bg: hasExceeded ? look.exceededBar : 'color_02.100' }}
      />
    </Box>
  );
};
