import { useCurrencyFormatter } from '@component-factory/base';
import { TextBlock, Typography } from '@component-factory/components';
import { withMultiApp } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { TextWithAmounts } from '#widgets/amounts/TextWithAmounts.tsx';
import { SAVED_INVESTED_DETAIL_TRANSLATION_KEY } from '../constants.ts';
import { getTranslationKey } from '../utilities.ts';

interface SentenceProps {
  amount: number;
  /** Of the month before, if there is one. */
  previousAmount?: number;
}

const AmountTvq = ({ amount }: { amount: number }) => (
  <TextBlock content={{ type: 'values', size: 'large', floatValue: amount, suffix: useTranslation().t('DMM.suffixValue') }} />
);
const AmountQx = ({ amount }: { amount: number }) => {
  const { t } = useTranslation();
  const toCurrency = useCurrencyFormatter();
  return <Typography appearance="headline-75-02" colorToken="primary-light">{`${toCurrency(amount)} ${t('DMM.suffixValue')}`}</Typography>;
};
const Amount = withMultiApp({ tvq: AmountTvq, qx: AmountQx });

/** Compares a month with the one before it. */
export const Sentence = ({ amount, previousAmount }: SentenceProps) => {
  const { t } = useTranslation();
  const difference = previousAmount === undefined ? 0 : amount - previousAmount;
  if (Number.isNaN(difference)) return null;
  const key = previousAmount === undefined ? 'noPreviousValue' : getTranslationKey(difference);
  return (
    <TextWithAmounts
      text={t(`${SAVED_INVESTED_DETAIL_TRANSLATION_KEY}.${key}`)}
      amounts={{ Value: difference }}
      toElement={(size) => <Amount amount={size} />}
      baseProps={{ appearance: 'headline-75-02', colorToken: 'primary-light' }}
      tags={{ Light: { appearance: 'headline-75-04', colorToken: 'primary-light' } }}
    />
  );
};
