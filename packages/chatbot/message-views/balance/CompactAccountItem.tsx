/*
 * Draws one account as a card row with its picture, name, formatted number and an amount. A number
 * for which the formatter gives null or undefined is shown as an empty text.
 */
import type { ImageSource } from '@component-factory/base';
import { Card } from '@component-factory/components';
import { formatAccountNumber } from '@vantor/core/utilities';
import type { AccountBalance } from '#messages/index.ts';
import { CompactAmount } from './CompactAmount.tsx';

interface CompactAccountItemProps {
  account: AccountBalance;
  image: ImageSource;
  /**
   * Chosen by the caller: no balance is read from the account here, only the currency.
   */
  amountToShow: number;
}

/** An account as it was. */
export const CompactAccountItem = ({ account, image, amountToShow }: CompactAccountItemProps) => (
  <Card.Account
    profile={{ image: { size: 'medium', content: { type: 'image', image } } }}
    middleContent={{ title: { text: account.name }, accountNumber: { text: formatAccountNumber(account.accountNumber) ?? '' } }}
    endContent={{ content: <CompactAmount amount={amountToShow} currency={account.currency} />, containerProps: { marginLeft: 8 } }}
  />
);
