import type { ColorValue, ElementSizeKey } from '@component-factory/base';
import { createLook } from '@vantor/core/screen-kit';
import { useSelector } from 'react-redux';
import { IconsKeys } from '#components/icons/IconsKeys.ts';
import { useGetMappingIcons } from '#components/icons/useGetMappingIcons.ts';
import { CustomMultiAvatar } from '#components/round-icon/CustomMultiAvatar.tsx';
import { RoundIcon } from '#components/round-icon/RoundIcon.tsx';
import { selectTransactionOpenBankingData } from '#state/accounts/selectors.ts';
import type { DmmRootState } from '#state/DmmRootState.ts';
import type { PaymentProps } from './PaymentProps.ts';

interface Look {
  color: ColorValue;
  size: ElementSizeKey;
  /** Of each picture beside another, in points. */
  smallSide: number;
}

const useLook = createLook<Look>({
  tvq: { color: 'color_02.100', size: 'large', smallSide: 28 },
  qx: { color: 'color_01.500', size: 'medium', smallSide: 24 },
});

/** A calendar, greyed for an estimate, and the bank when it is another than the customer's own. */
export const UpcomingPaymentsElementStartContent = ({ item: { accountId = '', isForecast } }: PaymentProps) => {
  const { [IconsKeys.CalendarO]: source } = useGetMappingIcons();
  const bank = useSelector((state: DmmRootState) => selectTransactionOpenBankingData(state, accountId));
  const { color, size, smallSide } = useLook();
  const small = { width: smallSide, height: smallSide };
  if (!bank)
    return <RoundIcon size={size} color="color_01.70" icon={{ source, svgProps: { fill: isForecast ? 'color_01.200' : color } }} />;
  const fill = isForecast ? 'color_01.400' : color;
  return (
    <CustomMultiAvatar
      contentContainerStyles={{ w: size, h: size }}
      items={[
        {
          id: 'payment',
          type: 'full',
          size: 'small',
          content: { source, mode: 'inner', svgProps: { fill }, sx: { ...small, bg: 'color_01.70', top: 0, left: 0 } },
        },
        {
          id: 'bank',
          type: 'border',
          size: 'small',
          content: {
            source: bank.bankLogo,
            mode: 'full',
            sx: { ...small, bg: 'color_01.50', border: '2px solid', borderColor: 'color_01.70', bottom: 0, right: 0 },
          },
        },
      ]}
    />
  );
};
