import { Box, useSafeAreaInsets } from '@component-factory/base';
import { ContainerWhiteGrow, type DrawerHandle } from '@vantor/core/screen-kit';
import { useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { EditGeneralBudgetDrawers } from '../edit/EditGeneralBudgetDrawers.tsx';
import { BudgetContent } from './BudgetContent.tsx';
import { HeaderGeneralBudget } from './HeaderGeneralBudget.tsx';
import { useReportVisit } from './useReportVisit.ts';
import { useShowCycle } from './useShowCycle.ts';

/** What is left of a cycle's budget, and what became of the rest. */
export const DetailBudgetPage = () => {
  useReportVisit(useShowCycle());
  const { bottom } = useSafeAreaInsets();
  const drawer = useRef<DrawerHandle>(null);
  const editGeneralBudget = () => drawer.current?.show();
  return (
    <ContainerWhiteGrow disableSafeAreaBottom>
      <HeaderGeneralBudget onEditGeneralBudget={editGeneralBudget} />
      <ScrollView contentContainerStyle={styles.content}>
        <Box styles={{ flexDirection: 'column', flexGrow: 1, paddingBottom: bottom }} sx={{ ph: 's7', pv: 's7', gap: 's7' }}>
          <BudgetContent onEditGeneralBudget={editGeneralBudget} />
        </Box>
      </ScrollView>
      <EditGeneralBudgetDrawers drawerRef={drawer} />
    </ContainerWhiteGrow>
  );
};

const styles = StyleSheet.create({ content: { flexGrow: 1 } });
