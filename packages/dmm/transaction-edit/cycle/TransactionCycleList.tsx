import { Box, type TypographyAppearance } from '@component-factory/base';
import { RadioButton, Typography } from '@component-factory/components';
import { getUTCDate } from '@vantor/core/utilities';
import { withMultiApp } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { CycleListItem } from '#cycles/list/CycleListItem.tsx';
import { FlashCycleItemType, isCycle } from '#cycles/list/CycleListRow.ts';
import { type CycleRowRenderInfo, CyclesList } from '#cycles/list/CyclesList.tsx';
import { AlertCycle } from './AlertCycle.tsx';
import { CycleLabel } from './CycleLabel.tsx';

interface TransactionCycleListProps {
  /** The one that all of the transactions are in, if there is one. */
  ownCycleId?: string;
  /** The id of the chosen cycle. */
  cycleSelected?: string;
  onPress: (cycleId: string) => void;
}

interface BrandProps {
  apperanceYear: TypographyAppearance;
  /** Beside the titles, as beside the cycles. */
  sideSpacing: 's6' | 's7';
}

/** The row is the control, and this what it looks like. */
const Mark = ({ isSelected }: { isSelected: boolean }) => (
  <View aria-hidden importantForAccessibility="no-hide-descendants">
    <RadioButton size="xSmall" checked={isSelected} accessibility={{ accessibilityRole: 'none' }} />
  </View>
);

const isToCome = (startDate: string) => getUTCDate(startDate).getTime() > Date.now();

const TransactionCycleListCore = ({
  ownCycleId,
  cycleSelected,
  onPress,
  apperanceYear,
  sideSpacing,
}: TransactionCycleListProps & BrandProps) => {
  const { t } = useTranslation();

  const drawRow = ({ item, nextItem, isSelected, isCurrentCycle }: CycleRowRenderInfo) => {
    if (!isCycle(item)) {
      return (
        <Box sx={{ ph: sideSpacing, pt: 's6' }}>
          {item.type === FlashCycleItemType.YEAR ? (
            <Typography appearance={apperanceYear}>{item.data}</Typography>
          ) : (
            <CycleLabel title={item.data} sx={{ color: 'color_01.200' }} />
          )}
        </Box>
      );
    }
    const { cycleId, cycleMonth, startDate, endDate } = item.data;
    const canChoose = cycleId !== ownCycleId;
    return (
      <>
        <CycleListItem
          cycleMonth={cycleMonth}
          startDate={startDate}
          endDate={endDate}
          isCurrentMonth={isCurrentCycle}
          isSelected={isSelected}
          showDivider={nextItem && isCycle(nextItem)}
          paddingBetweenItems="16px"
          onPress={canChoose ? () => onPress(cycleId) : undefined}
          endContent={canChoose && <Mark isSelected={isSelected} />}
        />
        {isSelected && isToCome(startDate) && <AlertCycle />}
      </>
    );
  };
  return (
    <CyclesList
      showFutureCycles
      showYears
      selectedCycle={cycleSelected}
      header={
        <Box sx={{ bg: 'color_01.50', ph: sideSpacing, pt: 's7', pb: 's4' }}>
          <Typography accessibilityRole="header" appearance="headline-75-02">
            {t('DMM.changeTransactionCycle.cycleSelection.title')}
          </Typography>
        </Box>
      }
      renderItem={drawRow}
      style={styles.list}
      containerStyle={cycleSelected ? styles.aboveFooter : styles.content}
    />
  );
};

const TransactionCycleListTvq = (props: TransactionCycleListProps) => (
  <TransactionCycleListCore {...props} apperanceYear="subtitle-200-04" sideSpacing="s7" />
);
const TransactionCycleListQx = (props: TransactionCycleListProps) => (
  <TransactionCycleListCore {...props} apperanceYear="subtitle-100-04" sideSpacing="s6" />
);

/** The cycles that transactions can move to. */
export const TransactionCycleList = withMultiApp({ tvq: TransactionCycleListTvq, qx: TransactionCycleListQx });

const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: 'white' },
  content: { paddingBottom: 64 },
  aboveFooter: { paddingBottom: 120 },
});
