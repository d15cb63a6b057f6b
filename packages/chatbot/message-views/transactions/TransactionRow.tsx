import { useCurrencyFormatter } from '@component-factory/base';
import { Card, type TransactionListElementProps } from '@component-factory/components';
import { pretifyDate } from '@vantor/core/utilities';
import { getCategoryIcon } from '#components/getCategoryIcon.tsx';
import { type Movement, readAmount } from '#messages/index.ts';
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
  const write = (amount?: number) => (amount === undefined ? '' : format(amount));
  const { description = '', date, credit, category } = movement;
  const sum = readAmount(movement.amountDecimal, movement.amount);
  const sign = credit ? '+' : '-';
  const amount = Number.isNaN(sum) ? write(sum) : sign + write(sum && Math.abs(sum));
  const balance = write(readAmount(movement.afterTransactionBalanceDecimal, movement.afterTransactionBalance));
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
