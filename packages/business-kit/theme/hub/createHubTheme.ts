import { createAccounts } from './accounts.ts';
import { createArticles } from './articles.ts';
import { createInsight } from './insight.ts';
import { createOffers } from './offers.ts';
import { type ByBrand, createParts } from './parts.ts';
import { createServices } from './services.ts';

/** The page with accounts, offers and articles. */
export const createHubTheme = (by: ByBrand) => {
  const parts = createParts(by);
  return {
    ...createAccounts(parts),
    ...createArticles(parts),
    ...createInsight(parts),
    ...createOffers(parts),
    ...createServices(parts),
  };
};
