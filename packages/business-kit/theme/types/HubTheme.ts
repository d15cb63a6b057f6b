export type HubTheme = object;
