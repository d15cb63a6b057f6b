import { Box } from '@component-factory/base';
import { ComposableTypography, Typography, type TypographyProps } from '@component-factory/components';
import { createLook } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import type { PaymentProps } from './PaymentProps.ts';

interface Look {
  label: TypographyProps;
  description: TypographyProps;
  days: TypographyProps;
  boldDays: TypographyProps;
}

const GREY = { colorToken: 'secondary-light' } as const;

const useLook = createLook<Look>({
  tvq: {
    label: { appearance: 'microcopy-100-02' },
    description: { appearance: 'microcopy-100-07' },
    days: { appearance: 'microcopy-100-02', ...GREY },
    boldDays: { appearance: 'microcopy-100-04', ...GREY },
  },
  qx: {
    label: { appearance: 'microcopy-100-01' },
    description: { appearance: 'microcopy-100-03', sx: { mb: 's4' } },
    days: { appearance: 'microcopy-100-01', ...GREY },
    boldDays: { appearance: 'microcopy-100-01', ...GREY },
  },
});

const toForm = (days: number) => {
  if (days < 0) return 'overdue';
  return (['zeroDays', 'single'] as const)[days] ?? 'plural';
};

export interface ForecastLabelProps {
  /** How the list marks its estimates. */
  forecastLabel: 'upper' | 'italic';
}

/** What is to be paid, and when. */
export const UpcomingPaymentsElementMiddleContent = ({
  item: { description, isForecast, numberOfDaysUntilPayment: nDays },
  forecastLabel = 'italic',
}: PaymentProps & Partial<ForecastLabelProps>) => {
  const { t } = useTranslation();
  const look = useLook();
  return (
    <Box styles={{ flex: 1, flexDirection: 'column' }}>
      {isForecast && (
        <Typography
          {...look.label}
          {...GREY}
          textCase={forecastLabel === 'upper' ? 'upper' : undefined}
          styles={{ fontStyle: forecastLabel === 'italic' ? 'italic' : undefined }}
          sx={{ mb: 's3' }}
        >
          {t('DMM.generalViewDetail.forecast')}
        </Typography>
      )}
      <Typography colorToken={isForecast ? 'secondary-light' : 'primary-light'} textCase="upper" numberOfLines={2} {...look.description}>
        {description}
      </Typography>
      {nDays !== undefined && (
        <ComposableTypography
          text={t(`DMM.generalViewDetail.listElementDescription.payments.${toForm(nDays)}`, { nDays })}
          baseProps={look.days}
          tags={{ b: look.boldDays }}
        />
      )}
    </Box>
  );
};
