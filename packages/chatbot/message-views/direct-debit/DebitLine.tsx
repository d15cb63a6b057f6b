/*
 * Writes a debit's date line as markup and has HtmlToTypography render it. Amount and currency are
 * escaped before they go in, so that a character such as < in them isn't read as a tag.
 */
import { escapeMarkup } from '@component-factory/components';
import { DateFormats, formatDate } from '@vantor/core/utilities';
import { useTranslation } from 'react-i18next';
import { HtmlToTypography } from '#bubbles/HtmlToTypography.tsx';
import type { DirectDebitItem } from '#messages/index.ts';

/** What is planned, or what was taken last. */
export const DebitLine = ({ debit }: { debit: DirectDebitItem }) => {
  const { t } = useTranslation();
  const { hasNextDebitDate, hasLastDebitDate, currency = '' } = debit;
  const write = (key: 'nextDebitInfo' | 'lastDebitInfo', date?: string, amount: string | number = '') =>
    t(`chatbot.homePage.chatMessages.directDebits.${key}`, {
      date: formatDate(DateFormats.DD_MM_AAAA_DETAILS, date),
      amount: escapeMarkup(String(amount)),
      currency: escapeMarkup(currency),
    });

  let html = t('chatbot.homePage.chatMessages.directDebits.noDebitDate');
  // The flags decide, not the dates, and the next debit wins: with both flags set, the last one
  // isn't mentioned.
  if (hasNextDebitDate) html = write('nextDebitInfo', debit.nextDebitDate, debit.nextDebitAmount);
  else if (hasLastDebitDate) html = write('lastDebitInfo', debit.lastDebitDate, debit.lastDebitAmount);
  // A last debit and a missing date share the second colour.
  const color = hasNextDebitDate ? 'color_01.200' : 'color_09.300';
  return <HtmlToTypography html={html} appearance="microcopy-75-02" boldAppearance="microcopy-75-08" color={color} />;
};
