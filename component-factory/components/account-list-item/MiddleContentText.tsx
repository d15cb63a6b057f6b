import { type AccountListText, Box, propsWithDefaults } from '@component-factory/base';
import { Typography } from '#typography/index.ts';
import type { AccountListTextProps, AccountListVariant } from './types.ts';
import { useAccountList } from './useAccountList.ts';

type MiddleContentTextProps = AccountListTextProps & { variant?: AccountListVariant; textOption: AccountListText };

/** One of the short texts of an account row. */
export const MiddleContentText = ({ variant = 'light', textOption, text, ...props }: MiddleContentTextProps) => {
  const item = useAccountList();
  const { middleContent } = item.size.default;
  // A colour of the theme may be of a kind that would win over the caller's.
  const colors = props.colorToken || props.colorsLevel ? undefined : item[variant].middleContent[textOption];
  const marginBottom = textOption === 'accountNumber' && middleContent.accountNumber.alternativeStyleProperties?.marginBottom;
  const line = <Typography {...propsWithDefaults(props, { numberOfLines: 1, ...middleContent[textOption], ...colors })}>{text}</Typography>;
  return marginBottom ? <Box styles={{ flexDirection: 'column', marginBottom }}>{line}</Box> : line;
};
