export type ChatBalloonRecord = Readonly<Record<string, unknown>>;
