import { loseSecondTap } from '@component-factory/base';
import { Link } from '@component-factory/components';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet } from 'react-native';
import type { TransactionsListProps } from '../list/TransactionsListProps.ts';
import type { TransactionFilters } from '#state/searches/types.ts';
import { FilterChip } from './FilterChip.tsx';
import type { ActiveFilter } from './useActiveFilters.ts';

interface ActiveFilterChipsProps extends Pick<TransactionsListProps, 'onUpdateFilters' | 'onCleanFilters'> {
  activeFilters: ActiveFilter[];
}

/** The filters in force, to be removed one by one or together. */
export const ActiveFilterChips = ({ activeFilters, onUpdateFilters, onCleanFilters }: ActiveFilterChipsProps) => {
  const { t } = useTranslation();
  if (activeFilters.length === 0) return null;
  const remove = (removal: TransactionFilters) => {
    loseSecondTap();
    onUpdateFilters?.(removal);
  };
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} keyboardShouldPersistTaps="handled" contentContainerStyle={styles.chips}>
      {activeFilters.map(({ id, title, removal }) => title && <FilterChip key={id} title={title} onPress={() => remove(removal)} />)}
      {activeFilters.length > 1 && <Link size="small" middleContent={t('DMM.filter.clearFilter')} onPress={onCleanFilters} />}
    </ScrollView>
  );
};

const styles = StyleSheet.create({ chips: { alignItems: 'center', gap: 8 } });
