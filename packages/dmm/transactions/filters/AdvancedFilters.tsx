import { useFocusEffect } from '@react-navigation/native';
import { ContainerWhiteGrow } from '@vantor/core/screen-kit';
import { useCallback, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet } from 'react-native';
import { KeyboardAwareScrollView, type KeyboardAwareScrollViewRef } from 'react-native-keyboard-controller';
import { DmmFirebaseActionEventsCreators, DmmFirebaseScreenEventsCreators } from '#analytics/index.ts';
import { FooterButtons } from '#components/footer-buttons/FooterButtons.tsx';
import { areFiltersDirty } from '#filters/areFiltersDirty.ts';
import { DMMPaths } from '#navigation/DMMPaths.ts';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';
import { useRouteDMM } from '#navigation/useRouteDMM.ts';
import { AccountsFilter } from './accounts/AccountsFilter.tsx';
import { AmountFilter } from './AmountFilter.tsx';
import { CategoriesGroupsFilter } from './categories/CategoriesGroupsFilter.tsx';
import { isAboveMaximum, isMaximumTooLow } from './draft.ts';
import { FiltersHeader } from './header/FiltersHeader.tsx';
import { PeriodFilter } from './period/PeriodFilter.tsx';
import { TagsFilter } from './tags/TagsFilter.tsx';
import { useFiltersDraft } from './useFiltersDraft.ts';

const events = DmmFirebaseActionEventsCreators.manageFilters;
/** Between an amount and the keyboard, for what is wrong with it. */
const GAP = 48;

/** Narrows a search of transactions, which runs once the filters are applied. */
export const AdvancedFilters = () => {
  const { t } = useTranslation();
  const { params } = useRouteDMM<typeof DMMPaths.DMM_ADVANCED_FILTERS>();
  const { goBack, replace } = useDmmNavigation();
  const { draft, edit, clear, activeCount, toFilters, ...accounts } = useFiltersDraft(params);
  const scrollView = useRef<KeyboardAwareScrollViewRef>(null);
  const isActive = activeCount > 0;
  const canApply = (isActive || areFiltersDirty(params.filters)) && !isAboveMaximum(draft.amount);

  useFocusEffect(useCallback(() => DmmFirebaseScreenEventsCreators.manageFilters(), []));

  const close = () => {
    events.back();
    goBack();
  };
  const clearAll = () => {
    events.cleanFilters();
    clear();
  };
  const apply = () => {
    events.confirmFilters();
    if (!isMaximumTooLow(draft.amount)) replace(DMMPaths.DMM_TRANSACTIONS_LIST, { filters: toFilters() });
  };
  return (
    <ContainerWhiteGrow>
      <FiltersHeader clearButtonEnabled={isActive} onClear={clearAll} onClose={close} />
      <KeyboardAwareScrollView
        ref={scrollView}
        bottomOffset={GAP}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
      >
        <AccountsFilter
          displayAccountsIds={accounts.offeredAccountIds}
          selectedAccountsIds={accounts.selectedAccountIds}
          setAccountsIds={(accountIds) => edit({ accountIds })}
        />
        <AmountFilter amount={draft.amount} setAmount={(amount) => edit({ amount })} />
        {/* After an amount, the first touch only closes the keyboard. */}
        <ScrollView scrollEnabled={false} keyboardShouldPersistTaps="never">
          <PeriodFilter dates={draft.dates} setDates={(dates) => edit({ dates, cycleIds: undefined })} />
        </ScrollView>
        <CategoriesGroupsFilter categoryIds={draft.categoryIds} categoryGroup={draft.categoryGroup} onChoose={edit} />
        <TagsFilter
          tagIdsSelected={draft.tagIds}
          onSubmitTags={(tagIds) => edit({ tagIds })}
          scrollToBottom={() => scrollView.current?.scrollToEnd()}
        />
      </KeyboardAwareScrollView>
      <FooterButtons
        primaryButton={{
          label: activeCount > 1 ? t('DMM.filter.applyMultipleFilters', { countActiveFilters: activeCount }) : t('DMM.filter.applyFilter'),
          isButtonDisabled: !canApply,
          onPress: apply,
        }}
      />
    </ContainerWhiteGrow>
  );
};

const styles = StyleSheet.create({ content: { gap: 40, paddingTop: 24, paddingBottom: 130 } });
