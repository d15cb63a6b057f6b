import { type BoxHandle, pxToNumber, useHandler } from '@component-factory/base';
import { FlashList, type FlashListProps, type ListRenderItemInfo } from '@shopify/flash-list';
import { useDesignSystemTheme } from '@vantor/core/screen-kit';
import { type ReactNode, type RefObject, useCallback, useState } from 'react';
import { useSelector } from 'react-redux';
import type { FlashTransactionItem } from '#state/transactions/FlashTransactionItem.ts';
import type { DmmTransaction } from '#state/transactions/types.ts';
import { ItemSeparatorComponent } from '../headers/ItemSeparatorComponent.tsx';
import { CustomCategorizationDisclaimer } from '../hints/CustomCategorizationDisclaimer.tsx';
import { selectHasSelection } from '../selection/selectHasSelection.ts';
import { DIMMED } from './dimmed.ts';
import { keyOf } from './keyOf.ts';
import { MultipleSelectionTooltip } from './MultipleSelectionTooltip.tsx';
import { SectionRow } from './SectionRow.tsx';
import type { ScrollHandler, TransactionsListSectionsProps } from './TransactionsListSectionsProps.ts';

interface TransactionRowsProps
  extends TransactionsListSectionsProps, Pick<FlashListProps<FlashTransactionItem>, 'renderScrollComponent' | 'extraData'> {
  /** Scrolls with the rows. */
  header?: ReactNode;
  /** Above the first row, in points. */
  topInset?: number;
}

/** Keeps the last rows clear of the toolbox for several transactions. */
const TOOLBOX = 212;
/** New results begin at their start. */
const STAY_PUT = { disabled: true };

/** The first rows are drawn and measured together, and not two at a time. */
const FIRST_ROWS = { initialDrawBatchSize: 12 };

const typeOf = (row: FlashTransactionItem) => row.type;

/** A transaction that the customer tried to select in vain. */
interface Refusal {
  transaction: DmmTransaction;
  checkbox: RefObject<BoxHandle | null>;
}

/** A list that only draws what is on the screen. */
export const TransactionRows = ({ data, searchText, iconSize, ref, header, topInset = 0, ...props }: TransactionRowsProps) => {
  const { spacing } = useDesignSystemTheme();
  const hasSelection = useSelector(selectHasSelection);
  const [refusal, setRefusal] = useState<Refusal>();
  const scroll: ScrollHandler = useHandler((event) => {
    setRefusal(undefined);
    props.onScroll?.(event);
  });
  const explain = useCallback((transaction: DmmTransaction, checkbox: Refusal['checkbox']) => setRefusal({ transaction, checkbox }), []);
  const markedText = props.showSearchHighlights ? searchText : undefined;
  const drawRow = useCallback(
    ({ item }: ListRenderItemInfo<FlashTransactionItem>) => (
      <SectionRow row={item} iconSize={iconSize} searchText={markedText} onPress={explain} />
    ),
    [iconSize, markedText, explain],
  );
  const reason = refusal?.transaction.excludedFromAnalysisReason;
  return (
    <>
      <FlashList
        ref={ref}
        data={data}
        extraData={props.extraData}
        renderItem={drawRow}
        keyExtractor={(_row, index) => keyOf(data, index)}
        getItemType={typeOf}
        ItemSeparatorComponent={ItemSeparatorComponent}
        ListHeaderComponent={
          <>
            {header}
            {data.length > 0 && <CustomCategorizationDisclaimer />}
          </>
        }
        ListFooterComponent={<>{props.listFooterComponent}</>}
        ListEmptyComponent={<>{props.listEmptyComponent}</>}
        renderScrollComponent={props.renderScrollComponent}
        maintainVisibleContentPosition={STAY_PUT}
        overrideProps={FIRST_ROWS}
        bounces={false}
        keyboardShouldPersistTaps="handled"
        scrollEventThrottle={16}
        onScroll={scroll}
        onEndReached={props.onEndReached}
        style={props.isSearching && DIMMED}
        contentContainerStyle={{ paddingTop: topInset, paddingBottom: hasSelection ? TOOLBOX : pxToNumber(spacing.s7) }}
      />
      {refusal && reason && (
        <MultipleSelectionTooltip anchorRef={refusal.checkbox} tooltipType={reason} onPressClose={() => setRefusal(undefined)} />
      )}
    </>
  );
};
