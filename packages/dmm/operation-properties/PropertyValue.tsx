import { Box, type TypographyAppearance } from '@component-factory/base';
import { Typography } from '@component-factory/components';
import { createLook, useDatesText } from '@vantor/core/screen-kit';
import { DateFormats, formatDate } from '@vantor/core/utilities';
import { useTranslation } from 'react-i18next';
import { useCycleName } from '#cycles/useCycleName.ts';
import { DmmPropertyType } from '#enums/DmmPropertyType.ts';
import type { OperationProperty } from '#state/transactions/OperationProperty.ts';

interface PropertyValueProps {
  item: Exclude<OperationProperty, { type: 'TransactionsHistory' }>;
  /** The transaction isn't part of the analysis. */
  isExcluded?: boolean;
}

interface Look {
  base: TypographyAppearance;
  highlight: TypographyAppearance;
  /** Between the days of a cycle. */
  cycleDivider: string;
}

const useLook = createLook<Look>({
  tvq: { base: 'body-100-02', highlight: 'body-100-04', cycleDivider: ' • ' },
  qx: { base: 'body-100-01', highlight: 'body-100-05', cycleDivider: ' - ' },
});

/** What a property says. */
export const PropertyValue = ({ item, isExcluded = false }: PropertyValueProps) => {
  const { language } = useTranslation().i18n;
  const toName = useCycleName();
  const { toDateText } = useDatesText();
  const { base, highlight, cycleDivider } = useLook();
  const colorToken = isExcluded ? 'secondary-light' : 'primary-light';

  switch (item.type) {
    case DmmPropertyType.TransactionCycle: {
      const { cycleMonth, startDateUtc, endDateUtc } = item.value;
      return (
        <Box styles={{ alignItems: 'baseline', flexWrap: 'wrap' }} sx={{ gap: 's4' }}>
          <Typography appearance={highlight} colorToken={colorToken}>
            {toName({ cycleMonth, startDate: startDateUtc })}
          </Typography>
          <Typography appearance={base} colorToken={colorToken}>
            {toDateText(startDateUtc, endDateUtc, false, cycleDivider)}
          </Typography>
        </Box>
      );
    }
    case DmmPropertyType.AccountDetail: {
      const { accountName, accountNumber } = item.value;
      return (
        <Box styles={{ alignItems: 'baseline', maxWidth: '100%' }} sx={{ gap: 's4' }}>
          {accountName && (
            <Typography appearance={highlight} colorToken={colorToken} numberOfLines={1} styles={{ flexShrink: 1 }}>
              {accountName}
            </Typography>
          )}
          <Typography appearance={base} colorToken={colorToken} numberOfLines={1}>
            {accountNumber}
          </Typography>
        </Box>
      );
    }
    default: {
      const isDate = item.type === DmmPropertyType.Date || item.type === DmmPropertyType.DateTime;
      return (
        <Typography appearance={highlight} colorToken={colorToken}>
          {isDate ? formatDate(DateFormats.DD_MM_AAAA_DETAILS, item.value, language) : item.value}
        </Typography>
      );
    }
  }
};
