import { useCurrencyFormatter } from '@component-factory/base';
import { ComposableTypography, escapeMarkup } from '@component-factory/components';
import { createLook } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { useBandLook } from './useBandLook.ts';

/** How much moves. */
export const ConfirmationScreenOperationsTitle = ({ amount }: { amount: number }) => {
  const { t } = useTranslation();
  const format = useCurrencyFormatter();
  const { text: colorToken } = useBandLook();
  return (
    <ComposableTypography
      text={t('nestra.operations.confirmation.titleAmount', { amount: format(amount) })}
      baseProps={{ appearance: 'headline-75-04', colorToken }}
      tags={{ b: { appearance: 'headline-75-03', colorToken } }}
    />
  );
};

const useAppearances = createLook({
  tvq: { plain: 'body-100-02', bold: 'body-100-04' },
  qx: { plain: 'body-100-01', bold: 'body-100-02' },
} as const);

/** What the goal holds afterwards. */
export const ConfirmationScreenOperationsSubTitle = ({ goalName, amount }: { goalName: string; amount?: number }) => {
  const { t } = useTranslation();
  const format = useCurrencyFormatter();
  const { plain, bold } = useAppearances();
  const { text: colorToken } = useBandLook();
  return (
    <ComposableTypography
      text={t('nestra.operations.confirmation.subtitle', { goalName: escapeMarkup(goalName), amount: format(amount) })}
      baseProps={{ appearance: plain, colorToken }}
      tags={{ b: { appearance: bold, colorToken } }}
    />
  );
};
