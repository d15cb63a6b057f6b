import { Box, type ButtonAppearance, type ElementSizeKey, type IconForm, type TypographyAppearance } from '@component-factory/base';
import { Button, ComposableTypography, ComposedElement } from '@component-factory/components';
import { Travel } from '@component-factory/icons/aurelle';
import { Airplane } from '@component-factory/icons/solenne';
import { createLook } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { DmmFirebaseActionEventsCreators } from '#analytics/index.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';
import { BudgetOverviewCard } from './BudgetOverviewCard.tsx';

interface Look {
  icon: IconForm;
  iconSize: ElementSizeKey;
  containerSize: number;
  rotation?: string;
  text: TypographyAppearance;
  bold: TypographyAppearance;
  button?: ButtonAppearance;
}

const useLook = createLook<Look>({
  tvq: { icon: Travel.Outline, iconSize: 'small', containerSize: 56, rotation: '45deg', text: 'body-100-02', bold: 'body-100-04' },
  qx: { icon: Airplane.Outline, iconSize: 'xxSmall', containerSize: 40, text: 'body-100-01', bold: 'body-100-02', button: 'outline' },
});

/** Invites the customer to share the overall budget out among categories. */
export const CardDistributeBudgetByCategory = () => {
  const { t } = useTranslation();
  const { navigate } = useDmmNavigation();
  const { icon, iconSize, containerSize, rotation = '0deg', ...look } = useLook();
  const distribute = () => {
    navigate(DMMPaths.DMM_EDIT_BUDGET_BY_CATEGORY, { distribute: true });
    DmmFirebaseActionEventsCreators.detailGeneralBudgetCurrentCycle.cardDistributeBudget();
  };
  return (
    <BudgetOverviewCard>
      <Box styles={{ alignItems: 'center' }} sx={{ gap: 's5', mb: 's6' }}>
        <Box
          styles={{
            width: containerSize,
            height: containerSize,
            borderRadius: containerSize / 2,
            alignItems: 'center',
            justifyContent: 'center',
            transform: [{ rotate: rotation }],
          }}
          sx={{ bg: 'color_01.70' }}
        >
          <ComposedElement size={iconSize} icon={{ source: icon }} />
        </Box>
        <Box styles={{ flexDirection: 'column', flex: 1 }}>
          <ComposableTypography
            text={t('DMM.budgets.generalBudgetDetail.budgetByCategory')}
            baseProps={{ appearance: look.text }}
            tags={{ b: { appearance: look.bold } }}
          />
        </Box>
      </Box>
      <Box styles={{ justifyContent: 'center' }}>
        <Button size="medium" appearance={look.button} onPress={distribute}>
          {t('DMM.budgets.generalBudgetDetail.button')}
        </Button>
      </Box>
    </BudgetOverviewCard>
  );
};
