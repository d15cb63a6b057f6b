import { useCurrencyFormatter } from '@component-factory/base';
import { Card, type TransactionListElementProps } from '@component-factory/components';
import { convertCurrencyToValue, pretifyDate } from '@vantor/core/utilities';
import { getCategoryIcon } from '#components/getCategoryIcon.tsx';
import type { Movement } from '#messages/index.ts';
import { PRESSED_OPACITY } from '../MessageCard.tsx';

interface TransactionRowProps extends Pick<TransactionListElementProps, 'divider'> {
  movement: Movement;
  /** Its screen is about to open. */
  isPressed: boolean;
  /** Told what was pressed, in the customer's words. */
  onPress: (description: string) => void;
}

export const TransactionRow = ({ movement, divider, isPressed, onPress }: TransactionRowProps) => {
  const format = useCurrencyFormatter();
  const write = (decimal?: number, text?: string) => {
    const amount = decimal ?? convertCurrencyToValue(text);
    return amount === undefined ? '' : format(amount);
  };
  const { description = '', date, credit, category } = movement;
  const amount = (credit ? '+' : '-') + write(movement.amountDecimal, movement.amount);
  const balance = write(movement.afterTransactionBalanceDecimal, movement.afterTransactionBalance);
  return (
    <Card.TransactionListItem
      divider={divider}
      containerProps={isPressed ? { opacity: PRESSED_OPACITY } : undefined}
      onPress={() => onPress(`${description} ${amount}`)}
      startContent={{ mode: 'custom', modeIcon: 'full', icon: getCategoryIcon(category) }}
      middleContent={{ title: { text: description }, description: { text: pretifyDate(date) } }}
      endContent={{
        type: 'custom',
        textsContent: {
          title: { text: amount, textProps: { colorsLevel: credit ? 'feedbackSuccess' : 'primary' } },
          description: { text: balance },
        },
      }}
    />
  );
};
