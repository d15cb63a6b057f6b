import { announce, Box, type BoxHandle, type IconForm, type TypographyAppearance } from '@component-factory/base';
import { Typography } from '@component-factory/components';
import { Plus } from '@component-factory/icons/aurelle';
import { RPlus } from '@component-factory/icons/solenne';
import { createLook, DOUBLE_TAP, useThrottleCallback, useVanishingRows } from '@vantor/core/screen-kit';
import { difference, sortBy } from 'es-toolkit';
import type { Ref } from 'react';
import { useTranslation } from 'react-i18next';
import { useDispatch, useSelector } from 'react-redux';
import { DmmNavigationListItem } from '#components/info/DmmNavigationListItem.tsx';
import type { WidgetType } from '#enums/WidgetType.ts';
import { DMMActions } from '#state/actions.ts';
import { selectAvailableWidgetsWithoutBanWidgets, selectUserWidgetsWithoutBanWidgets } from '#state/widgets/selectors.ts';
import { NothingHere } from './NothingHere.tsx';
import { RowButton } from './RowButton.tsx';
import { useNamedWidgets } from './useNamedWidgets.ts';

const TEXTS = 'DMM.dashboard.generalView.activity.customActivity';
const useLook = createLook<{ title: TypographyAppearance; name: TypographyAppearance; add: IconForm }>({
  tvq: { title: 'body-200-03', name: 'body-100-02', add: Plus.Outline },
  qx: { title: 'subtitle-200-01', name: 'body-100-06', add: RPlus.Outline },
});

const MoreWidgetsTitle = ({ editMode, userWidgetsCount }: { editMode: boolean; userWidgetsCount: number }) => {
  const { t } = useTranslation();
  return (
    <Typography
      accessibilityRole="header"
      appearance={useLook().title}
      colorToken={editMode ? 'feedback-disabled-light' : 'primary-light'}
      sx={{ mh: 's7', mt: 's6', mb: 's4' }}
    >
      {t(`${TEXTS}.moreWidgets.${userWidgetsCount > 0 ? 'title2' : 'title1'}`)}
    </Typography>
  );
};

interface WidgetItemProps {
  widgetName: string;
  disabled: boolean;
  onAdd: () => void;
  buttonRef: Ref<BoxHandle>;
}

const WidgetItem = ({ widgetName, disabled, onAdd, buttonRef }: WidgetItemProps) => {
  const { t } = useTranslation();
  const look = useLook();
  return (
    <DmmNavigationListItem
      height={62}
      disabled={disabled}
      middleContent={{
        content: (
          <Typography appearance={look.name} colorToken="primary-light">
            {widgetName}
          </Typography>
        ),
      }}
      endContent={{
        content: (
          <RowButton
            ref={buttonRef}
            disc="filled"
            disabled={disabled}
            source={look.add}
            label={`${t(`${TEXTS}.actions.add`)}: ${widgetName}`}
            onPress={onAdd}
          />
        ),
      }}
    />
  );
};

/** The widgets that the customer can add. */
export const MoreWidgets = ({ editMode }: { editMode: boolean }) => {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const { callback: add } = useThrottleCallback((id: WidgetType, name: string) => {
    dispatch(DMMActions.widgets.addWidget(id));
    announce(t(`${TEXTS}.actions.added`, { name }));
  }, DOUBLE_TAP);
  const userWidgets = useSelector(selectUserWidgetsWithoutBanWidgets);
  const available = useSelector(selectAvailableWidgetsWithoutBanWidgets);
  const others = sortBy(useNamedWidgets(difference(available, userWidgets)), ['name']);
  const buttonOf = useVanishingRows(others);
  return (
    <Box styles={{ flexDirection: 'column' }}>
      <MoreWidgetsTitle editMode={editMode} userWidgetsCount={userWidgets.length} />
      {others.map(({ id, name }) => (
        <WidgetItem key={id} buttonRef={buttonOf(id)} widgetName={name} disabled={editMode} onAdd={() => add(id, name)} />
      ))}
      {others.length === 0 && userWidgets.length > 0 && <NothingHere text={t(`${TEXTS}.moreWidgets.emptyState`)} />}
    </Box>
  );
};
