import { announce, useHandler, useSyncedState } from '@component-factory/base';
import { ContainerGrowSafeAreaView } from '@vantor/core/screen-kit';
import { useParentScrollView } from '@vantor/core/widgets';
import { difference, isEqual } from 'es-toolkit';
import { useMemo, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useDispatch, useSelector } from 'react-redux';
import { selectBudgetIds, selectShownBudgetIds, toOrderEntry } from '#budgets/widget/budgetOrder.ts';
import { FooterButtons } from '#components/footer-buttons/FooterButtons.tsx';
import { HeaderBase } from '#components/header/HeaderBase.tsx';
import { BUDGETS_WIDGETS_MAX_ITEMS } from '#constants/limits.ts';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';
import { DMMActions } from '#state/actions.ts';
import type { AddedWidgetEntry } from './AddedWidgetEntry.ts';
import { AddedWidgets } from './AddedWidgets.tsx';
import { ScrolledLists } from './ScrolledLists.tsx';
import { useBudgetEntries } from './useBudgetEntries.tsx';
import { usePageColors } from './usePageColors.ts';

const TEXTS = 'DMM.dashboard.generalView.activity.customActivity';
const idsOf = (entries: readonly AddedWidgetEntry[]) => entries.map(({ id }) => id);

/** The budgets of the card, as the customer arranges them, and those left. */
const useArrangedBudgets = () => {
  const stored = useSelector(selectShownBudgetIds);
  const [opening] = useState(stored);
  const [ids, arrange] = useSyncedState(stored);
  const all = useSelector(selectBudgetIds);
  const left = useBudgetEntries(useMemo(() => difference(all, ids), [all, ids]));
  const others = useMemo(
    () => left.toSorted((one, other) => one.widgetDetail.name.localeCompare(other.widgetDetail.name, undefined, { sensitivity: 'base' })),
    [left],
  );
  return { ids, added: useBudgetEntries(ids), others, isChanged: !isEqual(ids, opening), arrange };
};

/** Where the customer chooses the budgets of their card and puts them in order. */
export const CustomBudgetWidgetOrderPage = () => {
  const { backgroundColor, itemBackgroundColor } = usePageColors();
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const { goBack } = useDmmNavigation();
  const scroll = useParentScrollView();
  const { ids, added, others, isChanged, arrange } = useArrangedBudgets();

  const reorder = useHandler((widgets: AddedWidgetEntry[]) => arrange(idsOf(widgets)));
  /** In a full card it takes the place of the last. */
  const moveUp = useHandler((widgets: AddedWidgetEntry[], isMovedUp = false) => {
    if (!isMovedUp) return;
    arrange([...ids.slice(0, BUDGETS_WIDGETS_MAX_ITEMS - 1), ...idsOf(widgets)]);
    for (const { widgetDetail } of widgets) announce(t(`${TEXTS}.actions.added`, { name: widgetDetail.name }));
  });
  const confirm = () => {
    dispatch(DMMActions.budgets.setBudgetsWidgetOrderRequest({ budgetsOrder: ids.map(toOrderEntry) }));
    goBack();
  };
  const list = { editMode: true, backgroundColor: itemBackgroundColor, parentScrollView: scroll };
  return (
    <ContainerGrowSafeAreaView backgroundColor={backgroundColor}>
      <HeaderBase iconLeft />
      <ScrolledLists title={t(`${TEXTS}.budgetWidgets.title`)} subTitle={t(`${TEXTS}.budgetWidgets.subtitle`)} scroll={scroll} hasFooter>
        <AddedWidgets {...list} title={t(`${TEXTS}.budgetWidgets.added`)} widgets={added} handleUpdateWidgetsOrder={reorder} />
        {others.length > 0 && (
          <AddedWidgets
            {...list}
            title={t(`${TEXTS}.budgetWidgets.others`)}
            widgets={others}
            handleUpdateWidgetsOrder={moveUp}
            showOnlyUpButton
          />
        )}
      </ScrolledLists>
      <FooterButtons
        primaryButton={{ label: t(`${TEXTS}.addedWidgets.confirm`), isButtonDisabled: !isChanged, onPress: confirm }}
        secondaryButton={{ label: t(`${TEXTS}.addedWidgets.cancel`), onPress: goBack }}
      />
    </ContainerGrowSafeAreaView>
  );
};
