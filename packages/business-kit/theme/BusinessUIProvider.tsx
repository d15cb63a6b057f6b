import { assertDefined, useThemeName } from '@component-factory/base';
import { createContext, type ReactNode, use } from 'react';
import { AurelleBusinessUITheme } from './aurelle/index.ts';
import { SolenneBusinessUITheme } from './solenne/index.ts';
import type { BusinessUITheme } from './types/BusinessUITheme.ts';

type ChildrenProps = { children?: ReactNode };

const BusinessUIContext = createContext<BusinessUITheme | undefined>(undefined);

/** Gives the kit's components below it their look. */
export const BusinessUIProvider = ({ theme, children }: ChildrenProps & { theme: BusinessUITheme }) => (
  <BusinessUIContext value={theme}>{children}</BusinessUIContext>
);

export const BusinessUIAurelleProvider = ({ children }: ChildrenProps) => (
  <BusinessUIProvider theme={AurelleBusinessUITheme}>{children}</BusinessUIProvider>
);
export const BusinessUISolenneProvider = ({ children }: ChildrenProps) => (
  <BusinessUIProvider theme={SolenneBusinessUITheme}>{children}</BusinessUIProvider>
);

/** Takes the brand from the design system's theme. */
export const BusinessUIProviderSwitch = (props: ChildrenProps) =>
  useThemeName() === 'Aurelle' ? <BusinessUIAurelleProvider {...props} /> : <BusinessUISolenneProvider {...props} />;

export const useBusinessUIContext = (): BusinessUITheme => {
  const theme = use(BusinessUIContext);
  assertDefined(theme, 'The kit’s theme');
  return theme;
};

export const useAuthenticatorBlockTheme = () => useBusinessUIContext().authenticatorBlock;
export const usePdfViewerTheme = () => useBusinessUIContext().pdfViewer;
export const useHubTheme = () => useBusinessUIContext().hub;
export const useContactButtonTheme = () => useBusinessUIContext().contactButton;
