import { Checkbox } from '@component-factory/components';
import { BoxWithHitArea } from '@vantor/core/widgets';
import type { DmmAccount } from '#state/accounts/types.ts';
import { getDetailNumber } from '../getDetailNumber.ts';
import type { AccountItemLook } from './AccountItemProps.ts';

interface AccountCheckboxProps {
  account: Pick<DmmAccount, 'name' | 'detailNumber'>;
  checked?: boolean;
  size?: AccountItemLook['checkBoxSize'];
  onPress: () => void;
}

/** Ticks an account, also by a touch beside the box. */
export const AccountCheckbox = ({ account, onPress, ...props }: AccountCheckboxProps) => (
  <BoxWithHitArea onPress={onPress}>
    <Checkbox {...props} onPress={onPress} accessibility={{ accessibilityLabel: `${account.name} ${getDetailNumber(account)}`.trim() }} />
  </BoxWithHitArea>
);
