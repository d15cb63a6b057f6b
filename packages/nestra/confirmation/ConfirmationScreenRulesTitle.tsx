import { useCurrencyFormatter } from '@component-factory/base';
import { ComposableTypography, escapeMarkup } from '@component-factory/components';
import { createLook } from '@vantor/core/screen-kit';
import { useTranslation } from 'react-i18next';
import { FrequencyType } from '#enums/FrequencyType.ts';
import { TransactionType } from '#enums/TransactionType.ts';
import { toLocalDay } from '#fields/toLocalDay.ts';
import { keepTogether } from '#texts/keepTogether.ts';
import type { RuleConfirmation } from './types.ts';
import { useBandLook } from './useBandLook.ts';

type Rule = Pick<RuleConfirmation, 'frequency' | 'transactionType' | 'amount' | 'date' | 'decideLaterName'>;

/** Says in one sentence what is made, changed or deleted. */
const useSentence = ({ frequency, transactionType, amount: value, date, decideLaterName: name }: Rule): string => {
  const { t } = useTranslation();
  const decideLaterName = name && escapeMarkup(name);
  const amount = useCurrencyFormatter()(value);
  const day = toLocalDay(date);
  const dayOfMonth = day.date();
  const dayOfWeek = t('shared.dateFriendlyNames.dayOfWeekLong', { returnObjects: true })[day.day()];
  const isDeleted = transactionType === TransactionType.CancelScheduleTransfer;
  if (frequency === FrequencyType.WEEK) {
    if (isDeleted) return t('nestra.rules.delete.confirmationTitleWeek', { date: dayOfWeek, amount });
    if (decideLaterName) return t('nestra.rules.resume.titleWeekDecideLater', { dayOfWeek, amount, decideLaterName });
    return t('nestra.rules.resume.titleWeek', { dayOfWeek, amount });
  }
  if (isDeleted) return t('nestra.rules.delete.confirmationTitleMonth', { date: dayOfMonth, amount });
  if (decideLaterName) return t('nestra.rules.resume.titleMonthDecideLater', { dayOfMonth, amount, decideLaterName });
  return t('nestra.rules.resume.titleMonth', { dayOfMonth, amount });
};

const useAppearances = createLook({
  tvq: { title: 'headline-75-04', titleBold: 'headline-75-02', date: 'body-100-02', dateBold: 'body-100-04' },
  qx: { title: 'subtitle-200-01', titleBold: 'subtitle-200-01', date: 'body-100-01', dateBold: 'body-100-02' },
} as const);

export const ConfirmationScreenRulesTitle = (rule: Rule) => {
  const { title, titleBold } = useAppearances();
  const { text: colorToken } = useBandLook();
  return (
    <ComposableTypography
      text={keepTogether(useSentence(rule))}
      baseProps={{ appearance: title, colorToken }}
      tags={{ b: { appearance: titleBold, colorToken } }}
    />
  );
};

/** The first transfer's day. */
export const ConfirmationScreenRulesSubTitle = ({ date }: Pick<Rule, 'date'>) => {
  const { t } = useTranslation();
  const { date: appearance, dateBold } = useAppearances();
  const { text: colorToken } = useBandLook();
  const day = toLocalDay(date);
  const month = t('shared.dateFriendlyNames.monthShort', { returnObjects: true })[day.month()];
  return (
    <ComposableTypography
      text={t('nestra.rules.resume.subTitle', { date: `${day.date()} ${month}. ${day.year()}` })}
      baseProps={{ appearance, colorToken }}
      tags={{ b: { appearance: dateBold, colorToken } }}
    />
  );
};
