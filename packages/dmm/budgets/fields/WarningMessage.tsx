import { Box, type TypographyAppearance } from '@component-factory/base';
import { Typography } from '@component-factory/components';
import { createLook } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { InfoIconTooltip } from '#components/info/InfoIconTooltip.tsx';
import { useBudgetAmountText } from '../figures/useBudgetAmountText.ts';

const useLook = createLook<{ textAppearance: TypographyAppearance; iconBorderWidth: number }>({
  tvq: { textAppearance: 'body-75-02', iconBorderWidth: 1.5 },
  qx: { textAppearance: 'microcopy-100-01', iconBorderWidth: 1 },
});

/** Tells what a category has already spent in this cycle. */
export const WarningMessage = ({ spentAmount }: { spentAmount: number }) => {
  const { t } = useTranslation();
  const toText = useBudgetAmountText();
  const look = useLook();
  if (spentAmount === 0) return null;
  return (
    <Box styles={{ alignItems: 'center' }} sx={{ gap: 's3', pb: 's4' }}>
      <InfoIconTooltip size="xxSmall" container={{ styles: { borderWidth: look.iconBorderWidth } }} />
      <Box styles={{ flexDirection: 'column', flex: 1 }}>
        <Typography appearance={look.textAppearance}>
          {t('DMM.budgets.createBudgetByCategory.warning', { spentAmount: toText(spentAmount), suffix: t('DMM.suffixValue') })}
        </Typography>
      </Box>
    </Box>
  );
};
