import { LayerHost, Platform } from '@component-factory/base';
import { PortalProvider } from '@gorhom/portal';
import type { ReactNode } from 'react';
import { ModalContextProvider } from './ModalContextProvider.tsx';

/** A page that an iPhone draws above all others and their layers: there, its modal opens within it. */
export const LiftedPage = ({ children }: { children: ReactNode }) =>
  Platform.is('ios') ? (
    <PortalProvider shouldAddRootHost={false}>
      <LayerHost>
        <ModalContextProvider>{children}</ModalContextProvider>
      </LayerHost>
    </PortalProvider>
  ) : (
    children
  );
