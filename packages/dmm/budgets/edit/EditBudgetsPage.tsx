import { Box, type TypographyAppearance } from '@component-factory/base';
import { Typography } from '@component-factory/components';
import { ConfirmationOperation, ContainerWhiteGrow, createLook, type DrawerHandle } from '@vantor/core/screen-kit';
import { round } from 'es-toolkit';
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { DmmFirebaseActionEventsCreators, DmmFirebaseScreenEventsCreators } from '#analytics/index.ts';
import { HeaderBase } from '#components/header/HeaderBase.tsx';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';
import { useRouteDMM } from '#navigation/useRouteDMM.ts';
import { getGeneralBudget } from '#state/budgets/selectors.ts';
import { BudgetByCategoryList } from '../fields/BudgetByCategoryList.tsx';
import { FormWithFooter } from '../fields/FormWithFooter.tsx';
import { AllocateBudgetDrawer } from './AllocateBudgetDrawer.tsx';
import { ApplyBudgetChangeDrawer } from './ApplyBudgetChangeDrawer.tsx';
import { GeneralBudgetInput } from './GeneralBudgetInput.tsx';
import { useEditedBudget } from './useEditedBudget.ts';
import { type BudgetUpdate, useUpdateBudget } from './useUpdateBudget.ts';

const { distributeBudget, editBudget, editBudgetByCategory } = DmmFirebaseActionEventsCreators;
const useTitleAppearance = createLook<TypographyAppearance>({ tvq: 'body-100-07', qx: 'subtitle-200-01' });

const Section = ({ title, subtitle, children }: { title: string; subtitle: string; children: ReactNode }) => (
  <Box styles={{ flexDirection: 'column' }} sx={{ gap: 's5' }}>
    <Box styles={{ flexDirection: 'column' }}>
      <Typography appearance={useTitleAppearance()}>{title}</Typography>
      <Typography appearance="body-100-01">{subtitle}</Typography>
    </Box>
    {children}
  </Box>
);

/** Changes the current cycle's budgets, or spreads an overall one over categories. */
export const EditBudgetsPage = () => {
  const { t } = useTranslation();
  const { goBack, navigate } = useDmmNavigation();
  const { distribute = false } = useRouteDMM<typeof DMMPaths.DMM_EDIT_BUDGET_BY_CATEGORY>().params ?? {};
  const events = useSelector(getGeneralBudget) ? editBudget : editBudgetByCategory;
  const { generalBudget, setLocalBudget, categoriesWithBudgets, updateBudgetCategory, allocated, canSave } = useEditedBudget();
  const { updateBudget, isUpdating } = useUpdateBudget();
  const applyDrawer = useRef<DrawerHandle>(null);
  const allocateDrawer = useRef<DrawerHandle>(null);
  const excess = generalBudget === undefined ? 0 : Math.max(0, round(allocated - generalBudget, 2));
  const [offer, setOffer] = useState({ budgetAmount: 0, diff: 0 });
  useEffect(() => DmmFirebaseScreenEventsCreators[distribute ? 'distributeBudget' : 'editBudgetByCategory'](), [distribute]);

  const leave = () => {
    goBack();
    (distribute ? distributeBudget : events).back();
  };
  const confirm = () => {
    const report = distribute || excess > 0 ? distributeBudget.confirmDistribute : events.confirm;
    report(String(categoriesWithBudgets.length));
    setOffer({ budgetAmount: allocated, diff: excess });
    (excess > 0 ? allocateDrawer : applyDrawer).current?.show();
  };
  const save = (change: Omit<BudgetUpdate, 'budgetCategory' | 'onSuccess'>) =>
    void updateBudget({
      ...change,
      budgetCategory: categoriesWithBudgets,
      onSuccess: (isInFront) => {
        allocateDrawer.current?.hide();
        if (isInFront) navigate(DMMPaths.DMM_BUDGET_DETAIL, {});
      },
    });
  const increase = () =>
    save({
      budgetAmount: offer.budgetAmount,
      isToApplyToAllCycles: true,
      texts: distribute ? 'createBudgetByCategory' : 'editBudgetDrawer',
      report: distributeBudget.confirmDrawer,
    });
  return (
    <ContainerWhiteGrow disableSafeAreaBottom>
      <HeaderBase iconLeft title={t(`DMM.budgets.editBudget.${distribute ? 'headerDistribute' : 'header'}`)} onPressLeft={leave} />
      <FormWithFooter
        button={{
          children: t('DMM.budgets.createBudgetByCategory.confirm'),
          disabled: !canSave && !isUpdating,
          operationStatus: isUpdating ? ConfirmationOperation.loading : undefined,
          onPress: confirm,
        }}
      >
        <Box styles={{ flexDirection: 'column' }} sx={{ ph: 's7', pv: 's7', gap: 's8' }}>
          <Section title={t('DMM.budgets.editBudget.titleGeneral')} subtitle={t('DMM.budgets.editBudget.subtitleGeneral')}>
            <GeneralBudgetInput generalBudget={generalBudget} allocated={allocated} onChangeLocalBudget={setLocalBudget} />
          </Section>
          <Section title={t('DMM.budgets.editBudget.titleCategory')} subtitle={t('DMM.budgets.editBudget.subtitleCategory')}>
            <BudgetByCategoryList categoriesWithBudgets={categoriesWithBudgets} onCategoryBudgetUpdated={updateBudgetCategory} />
          </Section>
        </Box>
      </FormWithFooter>
      <ApplyBudgetChangeDrawer drawerRef={applyDrawer} onApply={(scope) => save({ budgetAmount: generalBudget, ...scope })} />
      <AllocateBudgetDrawer {...offer} drawerRef={allocateDrawer} isUpdating={isUpdating} onIncrease={increase} />
    </ContainerWhiteGrow>
  );
};
