import { Box, type ColorValue, type IconForm, type SxSpace, type TypographyAppearance } from '@component-factory/base';
import { ComposedElement, Lottie, Typography } from '@component-factory/components';
import { Check } from '@component-factory/icons/aurelle';
import { Tick } from '@component-factory/icons/solenne';
import { useDesignSystemTheme, withMultiApp } from '@vantor/core/screen-kit';
import { type ReactNode, type RefObject, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { Animations } from '#components/animations/Animations.ts';
import { VisualizationMode } from '#constants/VisualizationMode.ts';
import { DMMActions } from '#state/actions.ts';
import { selectSelectedCycleId } from '#state/base/selectors.ts';
import { CycleListItem } from '../list/CycleListItem.tsx';
import { isCycle } from '../list/CycleListRow.ts';
import { CyclesList } from '../list/CyclesList.tsx';
import { useCycleName } from '../useCycleName.ts';

interface GeneralViewCycleListProps {
  onCloseDrawer: () => void;
  /** A cycle was chosen since the drawer was opened: there is no second choice. */
  refItemPressed: RefObject<boolean>;
  /** Stands above the list and scrolls with it. */
  banner?: ReactNode;
}

interface Look {
  headerAppearance: TypographyAppearance;
  headerSpacing: { pb: SxSpace; ph: SxSpace };
  checkMark: { source: IconForm; fill: ColorValue };
}

const { updateDetailsViewVisualizationMode, updateSelectedCycleId, updateDetailsGraphSelectedCycleId } = DMMActions.base;

/** Milliseconds in which the drawer slides away before the dashboard changes. */
const SLIDING = 800;

const Applying = () => (
  <Box sx={{ size: 'large', p: 'micro' }}>
    <Lottie animationData={Animations.getLoadingGrey()} loop width="100%" height="100%" />
  </Box>
);

/** Makes a cycle the one that the dashboard and its details show. */
const useChooseCycle = ({ onCloseDrawer, refItemPressed }: GeneralViewCycleListProps) => {
  const dispatch = useDispatch();
  const selectedCycleId = useSelector(selectSelectedCycleId);
  const [appliedCycleId, setAppliedCycleId] = useState<string>();

  const choose = (cycleId: string, isCurrent: boolean) => {
    onCloseDrawer();
    if (refItemPressed.current || cycleId === selectedCycleId) return;
    refItemPressed.current = true;
    setAppliedCycleId(cycleId);
    setTimeout(() => {
      dispatch(updateDetailsViewVisualizationMode(isCurrent ? VisualizationMode.DAILY : VisualizationMode.CLOSED_CYCLE));
      dispatch(updateSelectedCycleId({ cycleId, forceMonthBarChartScrollUpdate: true }));
      dispatch(updateDetailsGraphSelectedCycleId(cycleId));
      setAppliedCycleId(undefined);
    }, SLIDING);
  };
  return { selectedCycleId, appliedCycleId, choose };
};

const GeneralViewCycleListCore = ({ headerAppearance, headerSpacing, checkMark, banner, ...props }: GeneralViewCycleListProps & Look) => {
  const { t } = useTranslation();
  const { selectedCycleId, appliedCycleId, choose } = useChooseCycle(props);
  const toName = useCycleName();
  const endContentOf = (cycleId: string, isSelected: boolean) => {
    if (cycleId === appliedCycleId) return <Applying />;
    return isSelected && <ComposedElement size="xSmall" fill={checkMark.fill} icon={{ source: checkMark.source }} />;
  };
  return (
    <CyclesList
      selectedCycle={selectedCycleId}
      containerStyle={styles.content}
      intro={banner}
      header={
        <Box sx={{ bg: 'color_01.50', ...headerSpacing }}>
          <Typography appearance={headerAppearance}>{t('DMM.dashboard.generalView.cyclesDrawer.title')}</Typography>
        </Box>
      }
      renderItem={({ item, isSelected, isCurrentCycle, isLast }) =>
        isCycle(item) && (
          <CycleListItem
            name={toName(item.data)}
            cycleMonth={item.data.cycleMonth}
            startDate={item.data.startDate}
            endDate={item.data.endDate}
            isCurrentMonth={isCurrentCycle}
            isSelected={isSelected}
            showDivider={!isLast}
            endContent={endContentOf(item.data.cycleId, isSelected)}
            onPress={() => choose(item.data.cycleId, isCurrentCycle)}
          />
        )
      }
    />
  );
};

const GeneralViewCycleListTvq = (props: GeneralViewCycleListProps) => (
  <GeneralViewCycleListCore
    {...props}
    headerAppearance="subtitle-100-04"
    headerSpacing={{ pb: 's3', ph: 's7' }}
    checkMark={{ source: Check.Outline, fill: useDesignSystemTheme().colorPalette.color_01[400] }}
  />
);
const GeneralViewCycleListQx = (props: GeneralViewCycleListProps) => (
  <GeneralViewCycleListCore
    {...props}
    headerAppearance="subtitle-200-02"
    headerSpacing={{ pb: 's4', ph: 's6' }}
    checkMark={{ source: Tick.Fill, fill: useDesignSystemTheme().colorPalette.color_02[100] }}
  />
);

/** The cycles that the dashboard can show. */
export const GeneralViewCycleList = withMultiApp({ tvq: GeneralViewCycleListTvq, qx: GeneralViewCycleListQx });

const styles = StyleSheet.create({ content: { paddingBottom: 200 } });
