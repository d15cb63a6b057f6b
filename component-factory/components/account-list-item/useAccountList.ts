import { useThemeComponents } from '@component-factory/base';

export const useAccountList = () => {
  const { accountList } = useThemeComponents();
  if (!accountList) throw new Error('AccountList theme missing');
  return accountList.item;
};
