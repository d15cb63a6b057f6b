import { LayerHost } from '@component-factory/base';
import { PortalProvider } from '@gorhom/portal';
import type { ReactNode } from 'react';
import { ModalContextProvider } from './ModalContextProvider.tsx';

/** A page that an iPhone may draw above all others and their layers: its modal opens within it. */
export const LiftedPage = ({ children }: { children: ReactNode }) => (
  <PortalProvider shouldAddRootHost={false}>
    <LayerHost>
      <ModalContextProvider>{children}</ModalContextProvider>
    </LayerHost>
  </PortalProvider>
);
