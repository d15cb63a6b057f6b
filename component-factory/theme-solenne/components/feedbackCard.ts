import type { FeedbackCardRecord } from '@component-factory/base/theme';

export const FeedbackCardTheme: FeedbackCardRecord = {};
