import type { ElementSizeKey, IconForm } from '@component-factory/base';
import type { AccountBalance, AccountListTextProps } from '@component-factory/components';

export interface AccountItemProps {
  accountId: string;
  onPressAccounts: (accountId: string) => void;
  selected?: boolean;
  isMainAccount?: boolean;
  /** The customer ticked it last: it may explain what it stands for. */
  isLastSelected?: boolean;
  /** Another bank's. */
  isOpenBankingAccount?: boolean;
  /** Tells when the consent to read another bank's account ends, and offers to renew it. */
  showOicDetail?: boolean;
  hideAllTooltips?: boolean;
}

export interface AccountItemLook {
  checkBoxSize: ElementSizeKey;
  refreshButton: IconForm;
  textBlockProps: AccountBalance['textBlockProps'];
  titleProps?: AccountListTextProps;
  accountNumber?: AccountListTextProps;
}
