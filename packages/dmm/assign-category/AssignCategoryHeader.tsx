import { Box } from '@component-factory/base';
import { NativeBridgeNavigation } from '@vantor/core/bridges';
import { usePreventBack } from '@vantor/core/screen-kit';
import { noop } from 'es-toolkit';
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { type SharedValue, useDerivedValue } from 'react-native-reanimated';
import { DmmFirebaseActionEventsCreators, DmmFirebaseScreenEventsCreators } from '#analytics/index.ts';
import { FadingHeader } from '#components/header/FadingHeader.tsx';
import { HeaderBase } from '#components/header/HeaderBase.tsx';
import type { DMMPaths } from '#navigation/DMMPaths.ts';
import { useDmmNavigation } from '#navigation/useDmmNavigation.ts';
import { useRouteDMM } from '#navigation/useRouteDMM.ts';
import { useBackToSelection } from '#transaction-edit/useBackToSelection.ts';
import { useAssignCategoryContext } from './AssignCategoryContext.ts';
import { TITLE_INFO_HEIGHT } from './sizes.ts';
import { useBandColor } from './useBandColor.ts';
import { useKeyboardProgress } from './useKeyboardProgress.ts';

/** How far the page is scrolled when its name begins to show, and when it does so fully. */
const FADE_IN = [20, 80] as const;

const useLeave = (isFromOneTransaction: boolean) => {
  const { goBack } = useDmmNavigation();
  const goBackToSelection = useBackToSelection();
  const { params } = useRouteDMM<typeof DMMPaths.DMM_ASSIGN_CATEGORY>();
  return () => {
    if (params?.initialContext?.isToCategorize) return NativeBridgeNavigation.dismiss();
    if (isFromOneTransaction) {
      DmmFirebaseActionEventsCreators.changeCategory.close();
      goBack();
    } else {
      DmmFirebaseActionEventsCreators.assignCategory.close();
      goBackToSelection();
    }
  };
};

/** The page's name, which shows once the title block has gone or there is no room for it. */
const FloatingTitleHeader = ({ scrollY, onPressLeft }: { scrollY: SharedValue<number>; onPressLeft: () => void }) => {
  const { t } = useTranslation();
  const keyboard = useKeyboardProgress();
  const progress = useDerivedValue(() => Math.max(scrollY.get(), keyboard.get() * FADE_IN[1]));
  return (
    <FadingHeader
      title={t('DMM.categorization.title')}
      scrollY={progress}
      fadeIn={FADE_IN}
      rise={TITLE_INFO_HEIGHT / 2}
      onPressLeft={onPressLeft}
    />
  );
};

/** The way back. A layer that covers the page covers it, too, as long as the customer is held there. */
export const AssignCategoryHeader = ({ isHeld }: { isHeld: boolean }) => {
  const { t } = useTranslation();
  const isMulticard = useAssignCategoryContext((value) => value.isMulticard);
  const isFromOneTransaction = useAssignCategoryContext((value) => value.isFromOneTransaction) ?? false;
  const isLastCard = useAssignCategoryContext((value) => value.isLastCard);
  const scrollY = useAssignCategoryContext((value) => value.scrollY);
  const leaveFreely = useLeave(isFromOneTransaction);
  const leave = isHeld ? noop : leaveFreely;
  usePreventBack({ onBackAction: leave });
  useEffect(() => {
    if (isFromOneTransaction) DmmFirebaseScreenEventsCreators.changeCategory();
    else DmmFirebaseScreenEventsCreators.assignCategory();
  }, [isFromOneTransaction]);

  const isFloating = isLastCard || !(isMulticard || isFromOneTransaction);
  return (
    <Box sx={{ bg: useBandColor() }} styles={{ zIndex: isHeld ? 0 : 2, flexDirection: 'column' }}>
      {isFloating && scrollY ? (
        <FloatingTitleHeader scrollY={scrollY} onPressLeft={leave} />
      ) : (
        <HeaderBase iconLeft title={t(`DMM.categorization.${isMulticard ? 'multicardTitle' : 'title'}`)} onPressLeft={leave} />
      )}
    </Box>
  );
};
