import { useTranslation } from 'react-i18next';
import { EventFrequency } from '#enums/EventFrequency.ts';

const TEXTS = 'DMM.dashboard.generalView.activity.widgets.subscriptions.subscriptionsList.frequency';
const KEYS = {
  [EventFrequency.Monthly]: `${TEXTS}.monthly`,
  [EventFrequency.Bimonthly]: `${TEXTS}.bimonthly`,
  [EventFrequency.Quarterly]: `${TEXTS}.quarterly`,
  [EventFrequency.SemiAnnually]: `${TEXTS}.semiAnnually`,
  [EventFrequency.Annually]: `${TEXTS}.annually`,
  [EventFrequency.Biannually]: `${TEXTS}.biannually`,
} as const;

/** How often a subscription is paid, in words; nothing for what this version doesn't know. */
export const useFrequencyCopy = () => {
  const { t } = useTranslation();
  return { getFrequencyCopy: (frequency?: EventFrequency) => frequency && t(KEYS[frequency]) };
};
