import { Box, type SpacingStep, type TypographyAppearance } from '@component-factory/base';
import { ComposableTypography, Typography } from '@component-factory/components';
import { createLook } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import type { PaymentProps } from './PaymentProps.ts';

interface Look {
  label: TypographyAppearance;
  description: TypographyAppearance;
  /** Around the description; above it for estimates alone. */
  space: Record<'above' | 'below', SpacingStep>;
  days: TypographyAppearance;
  boldDays: TypographyAppearance;
}

const useLook = createLook<Look>({
  tvq: {
    label: 'microcopy-100-02',
    description: 'microcopy-100-07',
    space: { above: 's0', below: 's0' },
    days: 'microcopy-100-02',
    boldDays: 'microcopy-100-04',
  },
  qx: {
    label: 'microcopy-100-01',
    description: 'microcopy-100-03',
    space: { above: 's2', below: 's4' },
    days: 'microcopy-100-01',
    boldDays: 'microcopy-100-01',
  },
});

/** In points. */
const FORECAST = { lineHeight: 16 };

const toForm = (days: number) => {
  if (days < 0) return 'overdue';
  return (['zeroDays', 'single'] as const)[days] ?? 'plural';
};

/** What is to be paid, and when. */
export const UpcomingPaymentsElementMiddleContent = ({
  item: { description, isForecast, numberOfDaysUntilPayment: nDays },
  isInDetailsView = false,
}: PaymentProps) => {
  const { t } = useTranslation();
  const look = useLook();
  return (
    <Box styles={{ flex: 1, flexDirection: 'column' }}>
      {isForecast && (
        <Typography
          appearance={look.label}
          colorToken="secondary-light"
          textCase={isInDetailsView ? 'upper' : undefined}
          fontStyle={isInDetailsView ? undefined : 'italic'}
          sx={{ mb: 's3' }}
        >
          {t('DMM.generalViewDetail.forecast')}
        </Typography>
      )}
      <Typography
        appearance={look.description}
        colorToken={isForecast ? 'secondary-light' : 'primary-light'}
        textCase="upper"
        numberOfLines={2}
        sx={{ mt: isForecast ? look.space.above : 's0', mb: look.space.below }}
        styles={isForecast ? FORECAST : undefined}
      >
        {description}
      </Typography>
      {nDays !== undefined && (
        <ComposableTypography
          text={t(`DMM.generalViewDetail.listElementDescription.payments.${toForm(nDays)}`, { nDays })}
          baseProps={{ appearance: look.days, colorToken: 'secondary-light' }}
          tags={{ b: { appearance: look.boldDays, colorToken: 'secondary-light' } }}
        />
      )}
    </Box>
  );
};
