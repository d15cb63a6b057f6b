import { useTheme } from '@component-factory/base';

/** The friendly name: a dark preview of the first brand goes by its light name, which chooses the brand's variants. */
export const useIsDark = (): boolean => useTheme()?.friendlyName.endsWith('Dark') ?? false;
