import { sortBy } from 'es-toolkit';
import type { FaqsReply } from '#service/replies/index.ts';
import type { FaqTopic } from './types.ts';

/** The topics that the menus of these vaults open. */
export const EMERGENCY_FUND_ID = 'EmergencyFund';
export const MONEY_BOX_ID = 'Moneybox';

const GENERAL_ID = 'General';

/** Topics and questions in their order. The general topic goes on with the questions of all others. */
export const createTopicsFaqs = ({ topics, faqs }: FaqsReply): FaqTopic[] => {
  const sorted = sortBy(topics, ['order']);
  const getFaqs = ({ id }: { id: string }) => sortBy(faqs, ['order']).filter(({ topic }) => topic === id);
  const others = sorted.filter(({ id }) => id !== GENERAL_ID).flatMap(getFaqs);
  return sorted.map(({ id, name, order }) => ({
    id,
    name,
    order,
    faqs: id === GENERAL_ID ? [...getFaqs({ id }), ...others] : getFaqs({ id }),
  }));
};
