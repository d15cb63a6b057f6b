import {
  announce,
  Box,
  type BoxHandle,
  type ColorValue,
  type IconForm,
  type ImageSource,
  type TypographyAppearance,
} from '@component-factory/base';
import { ComposedElement, Typography } from '@component-factory/components';
import { Minus, NavDown, NavUp } from '@component-factory/icons/aurelle';
import { ChevronDown, ChevronUp, Reorder, RMinus } from '@component-factory/icons/solenne';
import { createLook } from '@vantor/core/screen-kit';
import { DragHandle } from '@vantor/core/widgets';
import { type Ref, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { breakLongWords } from '#categories/breakLongWords.ts';
import { WidgetType } from '#enums/WidgetType.ts';
import { getCurrentCategoryBudgets } from '#state/budgets/selectors.ts';
import type { AddedWidgetEntry, UpdateWidgetsOrder } from './AddedWidgetEntry.ts';
import { BudgetsPanel } from './BudgetsPanel.tsx';
import { HeldRow } from './HeldRow.tsx';
import { handlePicture } from './handlePicture.ts';
import { RowButton } from './RowButton.tsx';

export interface AddedWidgetsItemProps {
  item: AddedWidgetEntry;
  /** All rows of the list. */
  widgets: readonly AddedWidgetEntry[];
  /** The rows are being put in order. */
  editMode: boolean;
  handleUpdateWidgetsOrder: UpdateWidgetsOrder;
  /** The row can only move up, into another list. */
  showOnlyUpButton: boolean;
  /** The budgets' row opens and tells which ones its card shows. */
  showBudgetWidgetDetail: boolean;
  backgroundColor: ColorValue;
  /** The button that takes the row out of the list. */
  buttonRef: Ref<BoxHandle>;
}

interface Look {
  handle: ImageSource;
  text: TypographyAppearance;
  up: IconForm;
  down: IconForm;
  remove: IconForm;
  showCategoriesIcon: boolean;
}

const useLook = createLook<Look>({
  tvq: {
    handle: handlePicture,
    text: 'body-100-02',
    up: NavUp.Outline,
    down: NavDown.Outline,
    remove: Minus.Outline,
    showCategoriesIcon: true,
  },
  qx: {
    handle: Reorder.Fill,
    text: 'body-100-06',
    up: ChevronUp.Outline,
    down: ChevronDown.Outline,
    remove: RMinus.Outline,
    showCategoriesIcon: false,
  },
});

const TEXTS = 'DMM.dashboard.generalView.activity.customActivity.actions';

const EndButtons = ({ item, widgets, editMode, showOnlyUpButton, handleUpdateWidgetsOrder, buttonRef }: AddedWidgetsItemProps) => {
  const { t } = useTranslation();
  const look = useLook();
  const { name } = item.widgetDetail;
  const place = widgets.indexOf(item);
  const moveTo = (other: number) => () => {
    handleUpdateWidgetsOrder(widgets.with(place, widgets[other]!).with(other, item));
    announce(`${name}: ${other + 1} / ${widgets.length}`);
  };

  if (showOnlyUpButton) {
    return (
      <RowButton
        ref={buttonRef}
        source={look.up}
        label={`${t(`${TEXTS}.up`)}: ${name}`}
        onPress={() => handleUpdateWidgetsOrder([item], true)}
      />
    );
  }
  if (!editMode) {
    const remove = item.handleRemoveButtonPress;
    return (
      remove && <RowButton ref={buttonRef} disc="light" source={look.remove} label={`${t(`${TEXTS}.remove`)}: ${name}`} onPress={remove} />
    );
  }
  return (
    <>
      <RowButton source={look.up} label={`${t(`${TEXTS}.up`)}: ${name}`} disabled={place === 0} onPress={moveTo(place - 1)} />
      <RowButton
        source={look.down}
        label={`${t(`${TEXTS}.down`)}: ${name}`}
        disabled={place === widgets.length - 1}
        onPress={moveTo(place + 1)}
      />
    </>
  );
};

/** A row that can be dragged to another place, by its handle and by its name. */
export const AddedWidgetsItem = (props: AddedWidgetsItemProps) => {
  const { item, showBudgetWidgetDetail, backgroundColor } = props;
  const look = useLook();
  const hasBudgets = useSelector(getCurrentCategoryBudgets).length > 0;
  const [wasOpened, setOpened] = useState(false);
  const canOpen = showBudgetWidgetDetail && item.id === WidgetType.Budgets && hasBudgets;
  const isOpen = canOpen && wasOpened;
  const toggle = () => setOpened(!isOpen);
  const { name, icon } = item.widgetDetail;
  return (
    <HeldRow backgroundColor={backgroundColor}>
      <Box styles={{ alignItems: 'center', gap: 12 }} sx={{ pr: 's6' }}>
        <DragHandle style={styles.main}>
          <Box
            styles={{ height: 68, alignItems: 'center', gap: 12 }}
            sx={{ pl: 's6' }}
            accessibility={canOpen ? { accessibilityRole: 'button', accessibilityState: { expanded: isOpen } } : undefined}
            onPress={canOpen ? toggle : undefined}
          >
            <ComposedElement size="xSmall" icon={{ source: look.handle }} fill="color_01.100" />
            {look.showCategoriesIcon && icon}
            <Typography appearance={look.text} colorToken="primary-light" numberOfLines={2} styles={{ flexShrink: 1 }}>
              {breakLongWords(name)}
            </Typography>
            {canOpen && <ComposedElement size="xxSmall" icon={{ source: isOpen ? look.up : look.down }} fill="color_01.300" />}
          </Box>
        </DragHandle>
        <EndButtons {...props} />
      </Box>
      {isOpen && <BudgetsPanel onPress={toggle} />}
    </HeldRow>
  );
};

const styles = StyleSheet.create({ main: { flex: 1 } });
