import type { createHubTheme } from '#theme/hub/createHubTheme.ts';

export type HubTheme = ReturnType<typeof createHubTheme>;
