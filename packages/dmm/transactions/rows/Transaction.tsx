import type { BoxHandle, ElementSizeKey } from '@component-factory/base';
import { useActionLabels } from '@component-factory/components';
import { NavClose } from '@component-factory/icons/aurelle';
import type { ReactNode, Ref } from 'react';
import { useTranslation } from 'react-i18next';
import { useSelector } from 'react-redux';
import { ComposedElementLight } from '#components/light/ComposedElementLight.tsx';
import { RequestState } from '#constants/RequestState.ts';
import { selectCategoryName } from '#state/categories/selectors.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import { isFixed } from '../isFixed.ts';
import { getShownCategoryId } from './getShownCategoryId.ts';
import { TransactionElementLight } from './TransactionElementLight.tsx';
import { TransactionEndContent, useCalloutLook } from './TransactionEndContent.tsx';
import type { TransactionItem } from './TransactionItem.ts';
import { TransactionRowSkeleton } from './TransactionRowSkeleton.tsx';

interface TransactionProps {
  item: TransactionItem;
  /** Absent unless transactions are being selected. */
  isSelected?: boolean;
  /** Where there is nothing to open, a row can't be pressed. */
  onPressElem?: () => void;
  onLongPressElem?: () => void;
  /** Opens the transaction's actions beside a copy of the row; without one, closes them. */
  onPressCallout: (highlight?: ReactNode) => void;
  onPressCheckbox: () => void;
  iconSize?: ElementSizeKey;
  /** Marked in the row. */
  searchText?: string;
  calloutRef?: Ref<BoxHandle>;
  checkboxRef?: Ref<BoxHandle>;
}

/** How a screen reader meets the row: as one sentence, with all that can be done. */
const useRowAccessibility = (props: TransactionProps, openActions: () => void) => {
  const { t } = useTranslation();
  const { more } = useActionLabels();
  const { item, isSelected, onPressElem, onLongPressElem } = props;
  if (isSelected !== undefined) {
    return { accessibilityRole: 'checkbox', accessibilityState: { checked: isSelected, disabled: isFixed(item.data) } } as const;
  }
  const actions = [
    ...(isFixed(item.data) ? [] : [{ name: 'menu', label: more, run: openActions }]),
    ...(onLongPressElem ? [{ name: 'select', label: t('DMM.transactionsSections.selection.select'), run: onLongPressElem }] : []),
  ];
  return {
    accessibilityRole: onPressElem && ('button' as const),
    native: {
      accessible: true,
      accessibilityActions: actions.map(({ name, label }) => ({ name, label })),
      onAccessibilityAction: ({ nativeEvent }: { nativeEvent: { actionName: string } }) =>
        actions.find(({ name }) => name === nativeEvent.actionName)?.run(),
    },
  };
};

/** A transaction in a list. */
export const Transaction = (props: TransactionProps) => {
  const { item, onPressElem, onLongPressElem, onPressCallout, onPressCheckbox, iconSize, searchText } = props;
  const { data: transaction } = item;
  const { close } = useActionLabels();
  const { size } = useCalloutLook();
  const description = useSelector((state: DmmRootState) => selectCategoryName(state, getShownCategoryId(transaction)));
  const row = { item, iconSize, middleContent: { title: transaction.description, description, searchText } };

  const openActions = () =>
    onPressCallout(
      <TransactionElementLight
        {...row}
        endContent={{
          title: transaction.amount,
          content: (
            <ComposedElementLight
              size={size}
              icon={{ source: NavClose.Outline }}
              fill="color_01.400"
              accessibility={{ accessibilityLabel: close }}
              onPress={() => onPressCallout()}
            />
          ),
        }}
      />,
    );
  const accessibility = useRowAccessibility(props, openActions);

  if (transaction.updatedExcludedRequestStatus === RequestState.LOADING) return <TransactionRowSkeleton transaction={transaction} />;
  return (
    <TransactionElementLight
      {...row}
      calloutRef={props.calloutRef}
      accessibility={accessibility}
      handlePress={onPressElem}
      handleLongPress={onLongPressElem}
      endContent={{
        title: transaction.amount,
        searchText,
        content: (
          <TransactionEndContent
            transaction={transaction}
            isSelected={props.isSelected}
            checkboxRef={props.checkboxRef}
            onPressCallout={openActions}
            onPressCheckbox={onPressCheckbox}
          />
        ),
      }}
    />
  );
};
