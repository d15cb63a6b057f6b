import type { TFunction } from 'i18next';
import type { UserInfo } from '#state/UserInfo.ts';

/** How a change of money ended, for the next screen to tell if its own one closes before. */
export interface LateOutcome {
  customer: UserInfo;
  inWords: Promise<(t: TFunction) => { isDone: boolean; title: string; description?: string }>;
}

/** Those that their customer hasn't heard of. */
export const lateOutcomes = new Set<LateOutcome>();
