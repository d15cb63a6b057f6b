import type { ChatBalloonRecord } from '@component-factory/base/theme';

export const ChatBalloonTheme: ChatBalloonRecord = {};
