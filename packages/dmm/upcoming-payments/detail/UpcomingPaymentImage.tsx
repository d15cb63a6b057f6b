import { Box, useColorToken } from '@component-factory/base';
import { IconsKeys } from '#components/icons/IconsKeys.ts';
import { useGetMappingIcons } from '#components/icons/useGetMappingIcons.ts';
import { RoundIcon } from '#components/round-icon/RoundIcon.tsx';
import type { PaymentProps } from '../rows/PaymentProps.ts';

/** A calendar, in colour for a payment that is sure to come. */
export const UpcomingPaymentImage = ({ item: { isForecast } }: PaymentProps) => {
  const { [IconsKeys.CalendarO]: source } = useGetMappingIcons();
  const toColor = useColorToken();
  return (
    <Box styles={{ width: '100%', justifyContent: 'center' }} sx={{ pt: 's6', pb: 's7' }}>
      {isForecast ? (
        <RoundIcon size="xxxLarge" color="color_01.70" icon={{ source, svgProps: { fill: 'color_01.200' } }} />
      ) : (
        <RoundIcon
          size="xxxLarge"
          color="color_01.50"
          borderWidth={1}
          borderColor={toColor('color_02.100')}
          icon={{ source, svgProps: { fill: 'color_02.100' } }}
        />
      )}
    </Box>
  );
};
