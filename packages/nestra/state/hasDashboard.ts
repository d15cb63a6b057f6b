import type { InitialInformation } from './NestraState.ts';

/** Whether the customer starts on the dashboard; others are led to their first vaults, or told why they can't have any. */
export const hasDashboard = ({ anyAccountSubscribed, blockingReasons }: InitialInformation): boolean =>
  anyAccountSubscribed && blockingReasons.length === 0;
