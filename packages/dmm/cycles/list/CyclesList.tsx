import { Fragment, type ReactNode } from 'react';
import { ScrollView, type StyleProp, View, type ViewStyle } from 'react-native';
import { NONE } from '#state/none.ts';
import type { CycleListOptions } from './createCycleList.ts';
import { type CycleListRow, isCurrentCycle, isCycle } from './CycleListRow.ts';
import { useCreateCycleList } from './useCreateCycleList.ts';

export interface CycleRowRenderInfo {
  item: CycleListRow;
  index: number;
  nextItem?: CycleListRow;
  isSelected: boolean;
  isCurrentCycle: boolean;
  isLast: boolean;
}

interface CyclesListProps extends Partial<CycleListOptions> {
  /** The id of a cycle. */
  selectedCycle?: string;
  /** Stands above the header and scrolls away. */
  intro?: ReactNode;
  /** Stays at the top while the rows scroll. */
  header?: ReactNode;
  renderItem: (info: CycleRowRenderInfo) => ReactNode;
  style?: StyleProp<ViewStyle>;
  headerStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
}

const HEADER = [1];

/** A list of cycles, each row drawn by its owner. */
export const CyclesList = ({
  selectedCycle,
  intro,
  header,
  renderItem,
  showFutureCycles = false,
  showYears = false,
  excludeCycles = NONE,
  style,
  headerStyle,
  containerStyle,
}: CyclesListProps) => {
  const rows = useCreateCycleList({ showFutureCycles, showYears, excludeCycles });
  return (
    <ScrollView
      bounces={false}
      showsVerticalScrollIndicator={false}
      stickyHeaderIndices={HEADER}
      style={style}
      contentContainerStyle={containerStyle}
    >
      <View>{intro}</View>
      <View style={headerStyle}>{header}</View>
      {rows.map((item, index) => (
        <Fragment key={isCycle(item) ? item.data.cycleId : item.data}>
          {renderItem({
            item,
            index,
            nextItem: rows[index + 1],
            isSelected: isCycle(item) && item.data.cycleId === selectedCycle,
            isCurrentCycle: isCurrentCycle(item),
            isLast: index === rows.length - 1,
          })}
        </Fragment>
      ))}
    </ScrollView>
  );
};
