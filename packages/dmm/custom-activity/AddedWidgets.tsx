import { Box, type TypographyAppearance } from '@component-factory/base';
import { Button, Typography } from '@component-factory/components';
import { TransferSepa } from '@component-factory/icons/aurelle';
import { createLook, useVanishingRows } from '@vantor/core/screen-kit';
import { DraggableGrid, type ParentScrollView } from '@vantor/core/widgets';
import { useCallback, useState } from 'react';
import { useTranslation } from 'react-i18next';
import type { AddedWidgetEntry } from './AddedWidgetEntry.ts';
import { AddedWidgetsItem, type AddedWidgetsItemProps } from './AddedWidgetsItem.tsx';
import { NothingHere } from './NothingHere.tsx';

interface AddedWidgetsProps
  extends
    Pick<AddedWidgetsItemProps, 'editMode' | 'handleUpdateWidgetsOrder' | 'backgroundColor'>,
    Partial<Pick<AddedWidgetsItemProps, 'showOnlyUpButton' | 'showBudgetWidgetDetail'>> {
  title: string;
  widgets: AddedWidgetEntry[];
  /** Without it, the list can't be left as it is. */
  handleSetEditMode?: (editMode: boolean) => void;
  /** Scrolls when a row is dragged to its edge. */
  parentScrollView: ParentScrollView;
}

const TEXTS = 'DMM.dashboard.generalView.activity.customActivity.addedWidgets';
const LONG_PRESS = { duration: 250 };
const useLook = createLook<{ title: TypographyAppearance }>({ tvq: { title: 'body-200-03' }, qx: { title: 'subtitle-200-01' } });

const toRow = (entry: AddedWidgetEntry) => ({ id: `row ${entry.id}`, entry });
type Row = ReturnType<typeof toRow>;

/** The rows as the page holds them. After a drop they are new, so that each goes home where the page doesn't take their new order. */
const useRows = (widgets: AddedWidgetEntry[]) => {
  const [shown, show] = useState(() => ({ widgets, rows: widgets.map(toRow) }));
  const renew = () => show({ widgets, rows: widgets.map(toRow) });
  if (shown.widgets !== widgets) renew();
  return { rows: shown.rows, renew };
};

/** A list that the customer puts in order. */
export const AddedWidgets = (props: AddedWidgetsProps) => {
  const { title, widgets, editMode, handleSetEditMode, handleUpdateWidgetsOrder, parentScrollView } = props;
  const { showOnlyUpButton = false, showBudgetWidgetDetail = false, backgroundColor } = props;
  const { t } = useTranslation();
  const look = useLook();
  const { rows, renew } = useRows(widgets);
  const buttonOf = useVanishingRows(widgets);
  const draw = useCallback(
    ({ entry }: Row) => (
      <AddedWidgetsItem
        item={entry}
        buttonRef={buttonOf(entry.id)}
        {...{ widgets, editMode, handleUpdateWidgetsOrder, showOnlyUpButton, showBudgetWidgetDetail, backgroundColor }}
      />
    ),
    [buttonOf, widgets, editMode, handleUpdateWidgetsOrder, showOnlyUpButton, showBudgetWidgetDetail, backgroundColor],
  );
  const drop = (keys: string[]) => {
    renew();
    handleUpdateWidgetsOrder(rows.toSorted((one, other) => keys.indexOf(one.id) - keys.indexOf(other.id)).map(({ entry }) => entry));
  };
  return (
    <>
      <Box styles={{ alignItems: 'center', justifyContent: 'space-between', minHeight: 40 }} sx={{ ph: 's7', mt: 's7' }}>
        <Typography accessibilityRole="header" appearance={look.title} colorToken="primary-light" styles={{ flexShrink: 1 }}>
          {title}
        </Typography>
        {handleSetEditMode && !editMode && widgets.length > 1 && (
          <Button size="small" appearance="outline" leftIcon={{ source: TransferSepa.Outline }} onPress={() => handleSetEditMode(true)}>
            {t(`${TEXTS}.sort`)}
          </Button>
        )}
      </Box>
      {widgets.length === 0 ? (
        <NothingHere text={t(`${TEXTS}.emptyState`)} />
      ) : (
        <DraggableGrid
          mode="list"
          data={rows}
          renderItem={draw}
          margin={16}
          enableLongPress={LONG_PRESS}
          parentScrollView={parentScrollView}
          onDragStart={() => handleSetEditMode?.(true)}
          onDragEnd={drop}
        />
      )}
    </>
  );
};
