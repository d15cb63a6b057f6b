import { Box, type TypographyAppearance, useColorToken } from '@component-factory/base';
import { ComposedElement, Typography } from '@component-factory/components';
import { TooltipIcon } from '@component-factory/icons/aurelle';
import { createLook } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { useBudgetAmountText } from '../figures/useBudgetAmountText.ts';

const COLOR = 'color_01.400';
const useLook = createLook<{ textAppearance: TypographyAppearance; iconBorderWidth: number }>({
  tvq: { textAppearance: 'body-75-02', iconBorderWidth: 1.5 },
  qx: { textAppearance: 'microcopy-100-01', iconBorderWidth: 1 },
});

/** Tells what a category has already spent in this cycle. */
export const WarningMessage = ({ spentAmount }: { spentAmount: number }) => {
  const { t } = useTranslation();
  const toText = useBudgetAmountText();
  const look = useLook();
  const borderColor = useColorToken()(COLOR);
  if (spentAmount === 0) return null;
  return (
    <Box styles={{ alignItems: 'center' }} sx={{ gap: 's3', pb: 's4' }}>
      <ComposedElement
        size="xxSmall"
        mode="full"
        icon={{ source: TooltipIcon.Outline }}
        fill={COLOR}
        container={{ styles: { borderWidth: look.iconBorderWidth, borderStyle: 'solid', borderColor } }}
      />
      <Box styles={{ flexDirection: 'column', flex: 1 }}>
        <Typography appearance={look.textAppearance}>
          {t('DMM.budgets.createBudgetByCategory.warning', { spentAmount: toText(spentAmount), suffix: t('DMM.suffixValue') })}
        </Typography>
      </Box>
    </Box>
  );
};
