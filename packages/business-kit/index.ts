export type { DevelopmentEnvironment, DevelopmentSettings } from './session/developmentSettings.ts';
export { useSessionInfoGenerator } from './session/useSessionInfoGenerator.ts';
export { useSetupI18n } from './texts/useSetupI18n.ts';
export {
  BusinessUIAurelleProvider,
  BusinessUIProvider,
  BusinessUIProviderSwitch,
  BusinessUISolenneProvider,
  useAuthenticatorBlockTheme,
  useBusinessUIContext,
  useContactButtonTheme,
  useHubTheme,
  usePdfViewerTheme,
} from './theme/BusinessUIProvider.tsx';
export type * from './theme/types/index.ts';
