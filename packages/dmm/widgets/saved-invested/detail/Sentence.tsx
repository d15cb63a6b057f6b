import { round } from 'es-toolkit';
import { useTranslation } from 'react-i18next';
import { Amount } from '#components/amounts/Amount.tsx';
import { TextWithAmounts } from '#widgets/amounts/TextWithAmounts.tsx';
import { SAVED_INVESTED_DETAIL_TRANSLATION_KEY } from '../constants.ts';
import { getTranslationKey } from '../utilities.ts';

interface SentenceProps {
  amount: number;
  /** Of the month before, if there is one. */
  previousAmount?: number;
}

const TEXT = { appearance: 'headline-75-02', colorToken: 'primary-light' } as const;

/** Compares a month with the one before it. */
export const Sentence = ({ amount, previousAmount }: SentenceProps) => {
  const { t } = useTranslation();
  const difference = previousAmount === undefined ? 0 : round(amount - previousAmount, 2);
  if (Number.isNaN(difference)) return null;
  const key = previousAmount === undefined ? 'noPreviousValue' : getTranslationKey(difference);
  return (
    <TextWithAmounts
      text={t(`${SAVED_INVESTED_DETAIL_TRANSLATION_KEY}.${key}`)}
      amounts={{ Value: difference }}
      toElement={(size) => <Amount amount={size} tvq={{ size: 'large', isText: true }} qx={TEXT} />}
      baseProps={TEXT}
      tags={{ Light: { appearance: 'headline-75-04', colorToken: 'primary-light' } }}
    />
  );
};
