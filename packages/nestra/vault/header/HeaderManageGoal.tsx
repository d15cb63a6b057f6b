import { createLook, Header } from '@vantor/core/screen-kit';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';
import { useSafeAreaInsets } from '@component-factory/base';
import { useSelector } from 'react-redux';
import { selectSelectedVault } from '#state/selectors.ts';
import { GoalMenu } from './GoalMenu.tsx';

const useHasTitle = createLook({ tvq: false, qx: true });

/** Stays at the top of the vault's page. */
export const HeaderManageGoal = () => {
  const { t } = useTranslation();
  const { top } = useSafeAreaInsets();
  const hasTitle = useHasTitle();
  const vault = useSelector(selectSelectedVault);
  return (
    <View style={[styles.bar, { top }]}>
      <Header
        isDark
        headerTitle={hasTitle ? t('nestra.manageGoal.headerGoal') : undefined}
        endContent={vault && <GoalMenu vault={vault} />}
      />
    </View>
  );
};

const styles = StyleSheet.create({ bar: { position: 'absolute', zIndex: 1, width: '100%' } });
