import { type ColorValue, useHandler } from '@component-factory/base';
import { ContainerWhiteGrowSafeAreaViewWithHeaderAnimationProvider, useHeaderAnimationContext } from '@vantor/core/screen-kit';
import { useParentScrollView } from '@vantor/core/widgets';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { FooterButtons } from '#components/footer-buttons/FooterButtons.tsx';
import { FadingHeader } from '#components/header/FadingHeader.tsx';
import type { AddedWidgetEntry } from './AddedWidgetEntry.ts';
import { AddedWidgets } from './AddedWidgets.tsx';
import { MoreWidgets } from './MoreWidgets.tsx';
import { ScrolledLists } from './ScrolledLists.tsx';
import { useAddedWidgets } from './useAddedWidgets.ts';
import { useCustomActivityBackHandler } from './useCustomActivityBackHandler.ts';
import { usePageColors } from './usePageColors.ts';

interface CustomActivityCoreProps {
  backgroundColor: string;
  itemBackgroundColor: ColorValue;
}

const TEXTS = 'DMM.dashboard.generalView.activity.customActivity';

const Content = ({ itemBackgroundColor }: Pick<CustomActivityCoreProps, 'itemBackgroundColor'>) => {
  const { t } = useTranslation();
  const { handlePressLeft } = useCustomActivityBackHandler();
  const scroll = useParentScrollView(useHeaderAnimationContext().scrollY);
  const { widgets, isMoved, move, reset, store } = useAddedWidgets();
  const [editMode, setEditMode] = useState(false);
  const handleUpdateWidgetsOrder = useHandler((order: AddedWidgetEntry[]) => {
    move(order);
    setEditMode(true);
  });
  const cancel = () => {
    reset();
    setEditMode(false);
  };
  const confirm = () => {
    store();
    cancel();
  };
  return (
    <>
      <FadingHeader title={t(`${TEXTS}.addedWidgets.title`)} scrollY={scroll.scrollY} onPressLeft={handlePressLeft} />
      <ScrolledLists title={t(`${TEXTS}.title`)} subTitle={t(`${TEXTS}.subtitle`)} scroll={scroll} hasFooter={editMode}>
        <AddedWidgets
          title={t(`${TEXTS}.addedWidgets.title`)}
          widgets={widgets}
          editMode={editMode}
          handleSetEditMode={setEditMode}
          handleUpdateWidgetsOrder={handleUpdateWidgetsOrder}
          showBudgetWidgetDetail
          backgroundColor={itemBackgroundColor}
          parentScrollView={scroll}
        />
        <MoreWidgets editMode={editMode} />
      </ScrolledLists>
      {editMode && (
        <FooterButtons
          primaryButton={{ label: t(`${TEXTS}.addedWidgets.confirm`), isButtonDisabled: !isMoved, onPress: confirm }}
          secondaryButton={{ label: t(`${TEXTS}.addedWidgets.cancel`), onPress: cancel }}
        />
      )}
    </>
  );
};

const CustomActivityCore = ({ backgroundColor, itemBackgroundColor }: CustomActivityCoreProps) => (
  <ContainerWhiteGrowSafeAreaViewWithHeaderAnimationProvider backgroundColor={backgroundColor}>
    <Content itemBackgroundColor={itemBackgroundColor} />
  </ContainerWhiteGrowSafeAreaViewWithHeaderAnimationProvider>
);

/** Where the customer chooses the dashboard's widgets and puts them in order. */
export const CustomActivityPage = () => <CustomActivityCore {...usePageColors()} />;
